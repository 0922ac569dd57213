namespace Vantoria.Game.Battle.Units.Party;

/// <summary>Stitches around the place where a pull began: a finger that has come to them pulls as hard as it can.</summary>
public sealed class PullReach : Component
{
    /// <summary>X in front of the units: the camera looks from the side.</summary>
    public const float Before = 29;

    /// <summary>Colours while there is more to pull, and at a full pull.</summary>
    public Color open, full;

    public Renderer stitches;

    /// <summary>Between the toys and the place, which grows quiet with the pull: nothing in it hides the aim.</summary>
    public Renderer shade;

    public Color shadeColor;

    protected override void CreationStep() => stitches.Enabled = shade.Enabled = false;

    // Runs after the pull of this frame.
    protected override void LateStep()
    {
        var puller = QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive();
        stitches.Enabled = shade.Enabled = puller != null && puller.nowMode == CharaMode.Pull;
        if (!stitches.Enabled)
            return;
        Transform.Position = puller!.Pull.Grip with { X = Before };
        Transform.LocalScale = new(1 / puller.Pull.Ease);
        shade.Transform.LocalScale = new(puller.Pull.Ease);
        stitches.Material!.Color = puller.GetPullRatio() < 0.99f ? open : full;
        shade.Material!.Color = shadeColor with { A = shadeColor.A * puller.GetPullRatio() };
    }
}
