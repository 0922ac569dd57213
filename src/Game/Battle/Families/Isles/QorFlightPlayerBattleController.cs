namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>A unit that hangs in the air whenever it is not shot or waiting for it.</summary>
public partial class QorFlightPlayerBattleController : QorPlayerBattleController2, IHovering
{
    /// <summary>Drag that holds a hovering unit in its place.</summary>
    public float horizonLockDrag = 5;

    /// <summary>False: the unit falls and rolls like any other.</summary>
    public bool useFlight = true;

    /// <summary>Plays around the unit while it hovers.</summary>
    public string? hoveringSkillName;

    readonly Hovering hovering = new();

    bool IHovering.Flies => useFlight;

    float IHovering.DragInAir => horizonLockDrag;

    string? IHovering.SkillInAir => hoveringSkillName;

    public void SetHoveringSkill() => hovering.Play();

    public void ClearHoveringSkill() => hovering.EndPlay();
}
