namespace Fair.Engine;

public enum eParticleShape
{
    Dot,
    Glow,
    Star,
    Spark,
    Ring,
    Paper,
    Heart,
    Leaf,
}
