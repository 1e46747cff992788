/*
 * Numbers the shapes from 0 without gaps; the value is the atlas column.
 */
namespace Fair.Engine;

public enum eParticleShape
{
    Dot,
    Star,
    Spark,
    Ring,
    Paper,
    Heart,
    Leaf,
}
