namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>Plays one skill of its own soon after it appears. For whoever builds templates; none uses it so far.</summary>
public class QorBattleSkillGUI : Component
{
    public string skillname = "";

    protected override void StartStep() => CallLater(nameof(startSkill), 1);

    void startSkill() => Get<QorSkillManager2>()?.ExecMainAssetSkill(skillname);
}
