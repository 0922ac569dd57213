using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>Puts a figure into a scene in which skills and units are tried.</summary>
public abstract class PutTest : Component
{
    /// <summary>Nothing harms it.</summary>
    public bool muteki;

    public string avatarName = "";

    internal QorAvatar? ava;

    protected static QorAvatarManager Avatars => QorAvatarManager.Instance;

    protected override void StartStep()
    {
        if (CanPut)
            StartRoutine(PutAvatar());
    }

    /// <summary>True when the scene defines the avatar to create.</summary>
    protected abstract bool CanPut { get; }

    protected abstract IEnumerator PutAvatar();

    /// <summary>One that comes in a bundle of its own; there is none when that is missing.</summary>
    protected IEnumerator Load(string asset, string warning)
    {
        avatarName = Avatars.CreateAutoAvatarName();
        yield return StartRoutine(Avatars.CreateAssetBundleAvatar(Object, avatarName, asset, Transform.Position, Transform.Rotation, true));
        ava = Avatars.GetAvatar(avatarName, true);
        if (ava == null)
            Log.Warn(warning + asset);
    }

    protected void Enter(QorBattleController2 unit, UnitType type)
    {
        unit.SetCharacterName(Name);
        unit.SetMuteki(muteki);
        QorBattleManager.Instance.AddBattleObject(unit.Object, type);
        unit.SetNowMode(CharaMode.Standby);
    }

    /// <summary>The figure and its skills alike.</summary>
    protected static void SetScale(QorBattleController2 unit, float scale)
    {
        unit.GetAvatar()?.SetScale(scale);
        unit.GetSkillManager()?.SetSkillScale(scale);
    }
}
