namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Gives the owner another face.</summary>
public class QorSkillFaceElement2 : QorSkillBaseElement2
{
    public QorAvatar.LooksType toFace;

    /// <summary>Seconds; with 0 the face stays until another change.</summary>
    public float duration;

    internal QorAvatar? parentAvatar;

    public override void SetupElement()
    {
        base.SetupElement();
        if (parentBattleController.Alive() is { } unit)
            parentAvatar = unit.Object.Get<QorAvatar>();
    }

    public override void RunElement() => parentAvatar.Alive()?.ChangeFace(toFace, duration);
}
