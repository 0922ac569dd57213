using System.Collections;
using Vantoria.Game.Battle.Units;

namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Position of the princess in a skill preview; she kicks the unit.</summary>
public class QorSkillPreViewPrincessPut : Component
{
    const string AvatarName = "PreView_Princess", Preset = "PresetPrincess_PreView", Body = "P_20000000", Dress = "P_20010000";

    /// <summary>Degrees upward.</summary>
    public float shotAngle;

    public float shotPower;

    /// <summary>Seconds from the shot to the tap; next to 0 for none.</summary>
    public float tapSkillTime;

    /// <summary>Seconds that the skill has to come to its end.</summary>
    public float endWaitTime;

    internal QorPrincessBattleController2? bc;

    QorAvatar? ava;

    public QorPrincessBattleController2? GetBC() => bc;

    public IEnumerator PutAvatar()
    {
        ava = QorAvatarManager.Instance.CreatePresetAvatar(AvatarName, Preset, Transform.Position, Transform.Rotation, true);
        if (ava == null || ava.GetBattleController() is not QorPrincessBattleController2 princess)
        {
            Log.Warn("アバターがおかしい");
            yield break;
        }
        bc = princess;
        princess.SetMuteki(true);
        princess.SetColliderEnable(false);
        QorBattleManager.Instance.AddBattleObject(princess.Object, UnitType.Princess);
        princess.SetNowMode(CharaMode.Enter);
        princess.SetDirMode(DirMode.Right, true);
        ava.LoadAvatar(Body, [Dress]);
        ava.SetRendererLayer((int)Layer.PrincessAndPet);
        ava.Transform.Parent = Transform;
        while (!princess.CheckLoading())
            yield return Wait.FrameEnd;
    }
}
