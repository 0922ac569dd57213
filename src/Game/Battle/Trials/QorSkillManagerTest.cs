namespace Vantoria.Game.Battle.Trials;

/// <summary>
/// A figure that shows a skill at the press of a button, each time from the same place.
/// Available to template authors; no template uses it yet.
/// </summary>
public class QorSkillManagerTest : Component
{
    public string testSkillAssetName = "";

    /// <summary>Runs beside the main skill.</summary>
    public bool isParallel;

    public QorAvatar? testAvatar;
    public string bodyAssetName = "";
    public string[] equipAssetNames = [];

    Vector3 initPos, initScl;
    Quaternion initRot;

    protected override void CreationStep() => QorPatchManager.Instance.LoadPatchList();

    protected override void StartStep()
    {
        if (testAvatar.Alive() is not { } figure)
            return;
        var node = figure.Transform;
        (initPos, initRot, initScl) = (node.LocalPosition, node.LocalRotation, node.LocalScale);
        figure.LoadAvatar(bodyAssetName, equipAssetNames);
    }

    protected override void DebugPanelStep()
    {
        if (!DebugPanel.Button(10, 100, 150, 100, "Exec Skill Test"))
            return;
        if (testAvatar.Alive()?.Transform is { } node)
            (node.LocalPosition, node.LocalRotation, node.LocalScale) = (initPos, initRot, initScl);
        execSkill1();
    }

    public void execSkill1()
    {
        if (testAvatar.Alive()?.mySkillManager.Alive() is not { } skills)
            return;
        if (isParallel)
            skills.ExecParallelAssetSkill(testSkillAssetName);
        else
            skills.ExecMainAssetSkill(testSkillAssetName);
    }
}
