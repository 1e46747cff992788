using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>A skill by its icon. Locked ones can be read about, too.</summary>
public sealed class SkillButton : FairButton
{
    private const float SIZE = 116;

    public SkillButton(UnitAbilitySet skill, bool isOpen) : base(KindOf(skill), icon: $"icons/skills/{skill.ResId}", iconSize: 82)
    {
        Name = $"Skill {skill.ResId}";
        this.Sized(SIZE, SIZE - 4);
        if (!isOpen) Add(new Panel(static size => new BoxPaint(size, 30, Colors.Night.At(0.6f))) { new Image(Icons.Lock, 56) }.Sized(SIZE, SIZE - 12).Anchored(eAlign.Center, eAlign.Center));
    }

    public bool IsChosen { get; init; }

    protected override void OnDraw(Painter inPainter)
    {
        if (!IsChosen) return;
        inPainter.Push(Matrix3x2.CreateTranslation(-7, -7), 1);
        new BoxPaint(Size + new Vector2(14), 42, Colors.Gold, Colors.Ink, 4).DrawWith(inPainter);
        inPainter.Pop();
    }

    /// <summary>By what sets it off: skill points, chance, or nothing.</summary>
    private static eButtonKind KindOf(UnitAbilitySet inSkill) => inSkill.SkillType.FirstOrDefault() switch { 0 => eButtonKind.Coral, 1 => eButtonKind.Sun, _ => eButtonKind.Lilac };
}
