namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>Plays one skill of its own soon after it appears. Available to template authors; no template uses it yet.</summary>
public class QorBattleSkillGUI : Component
{
    public string skillname = "";

    protected override void StartStep() => CallLater(nameof(startSkill), 1);

    void startSkill() => Get<QorSkillManager2>()?.ExecMainAssetSkill(skillname);
}
