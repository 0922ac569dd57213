using System.Collections;

namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Lets a member with two forms take on the other one.</summary>
public class QorSkillAvatarTransformationElement2 : QorSkillBaseElement2
{
    /// <summary>The new form is not seen until a skill shows it.</summary>
    public bool transformationAfterInvisible;
    public string transformationAfterSkillName = "";
    public float transformationAfterOffsetY;

    public bool runAtDead;

    /// <summary>Makes room for a larger form first, and may wait a frame for it.</summary>
    public bool enableEscapeCollider, delayOneFrame;

    /// <summary>The new form has no other way to it.</summary>
    public override void GetAssetBundles(List<string> list) => list.Add(transformationAfterSkillName);

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } unit || (!runAtDead && !unit.IsRunning()))
            return;
        if (enableEscapeCollider)
            QorBattleManager.Instance.Alive()?.EscaleColisionCharacter(unit);
        if (enableEscapeCollider && delayOneFrame)
            StartRoutine(ChangeTransform());
        else
            GoTransform();
    }

    protected virtual void GoTransform() => TakeOtherForm(transformationAfterSkillName);

    protected void TakeOtherForm(string skillName)
    {
        if (parentBattleController.Alive() is QorPlayerBattleController2 member)
            member.StartTransform(transformationAfterInvisible, skillName, transformationAfterOffsetY);
    }

    IEnumerator ChangeTransform()
    {
        yield return null;
        GoTransform();
    }
}
