namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>A unit that hangs in the air whenever it is not shot or waiting for it.</summary>
public partial class QorFlightPlayerBattleController : QorPlayerBattleController2
{
    /// <summary>Drag that holds a hovering unit in its place.</summary>
    public float horizonLockDrag = 5;

    /// <summary>False: the unit falls and rolls like any other.</summary>
    public bool useFlight = true;

    /// <summary>Plays around the unit while it hovers.</summary>
    public string? hoveringSkillName;

    SceneObject? nowHoveringSkillObject;

    /// <summary>Does nothing while one plays already.</summary>
    public void SetHoveringSkill() => Hovering.Start(this, hoveringSkillName, ref nowHoveringSkillObject);

    public void ClearHoveringSkill() => Hovering.End(ref nowHoveringSkillObject);

    public override void SetAlphaAnimation(float alpha, float animeTime, bool no2)
    {
        base.SetAlphaAnimation(alpha, animeTime, no2);
        if (alpha <= 0)
            ClearHoveringSkill();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (!useFlight || GetRigidbody() is not { } body)
            return;
        if (IsHovering)
        {
            (body.Drag, body.UseGravity) = (addRigidbodyDrag + horizonLockDrag, false);
            SetHoveringSkill();
        }
        else
        {
            ResetRigidbodyDrag();
            body.UseGravity = true;
            ClearHoveringSkill();
        }
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (useFlight && nowMode != CharaMode.Shot && GetRigidbody() is { } body)
            Hovering.Keep(body, IsHovering, IsHovering ? horizonLockDrag + addRigidbodyDrag : addRigidbodyDrag);
    }

    bool IsHovering => nowMode is CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.Standby or CharaMode.SecondSkill or CharaMode.FrontBackStep
        or CharaMode.Win or CharaMode.Lose or CharaMode.Resurrection;
}
