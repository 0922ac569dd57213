using System.Collections;

namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>Appears when a skill calls it, fires the shots of its owner, and leaves.</summary>
public partial class QorShipBattleController2 : QorBattleController2
{
    const float AtOnce = 0.001f;

    /// <summary>Seconds in which it fades when its owner has fallen.</summary>
    const float FadeTime = 0.3f;

    /// <summary>Seconds.</summary>
    public float maxLifeTime = 10;

    /// <summary>Frames in which its parts find their places.</summary>
    public int startInvisibleFrame;

    public Vector3 offsetPosition;

    public Transform?[] weaponNodes = [];

    /// <summary>How many of them carry the owner's weapon, by skill level.</summary>
    public int[] skillLevelWeaponCounts = [];

    public float normalSkillDelayTime;

    internal int skillLevel = 1;

    /// <summary>Place to which the ship was summoned.</summary>
    internal Vector3 targetPosition;

    bool isLeaving;

    protected override void CreationStep()
    {
        base.CreationStep();
        targetPosition = Transform.Position;
        Transform.Position += offsetPosition;
        if (startInvisibleFrame > 0)
            SetDisplay(false, false);
        (myUnitType, nowMode) = (UnitType.Bullet, CharaMode.Standby);
    }

    protected override void StartStep()
    {
        base.StartStep();
        GoEnterSkill();
        if (startInvisibleFrame > 0)
            StartRoutine(startInvisible());
        Destroy(Object, maxLifeTime);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (isLeaving || GetTopBattleController().IsRunning())
            return;
        isLeaving = true;
        ForceStopSkill();
        SetAlphaAnimation(0, FadeTime, false);
        Destroy(Object, FadeTime);
    }

    /// <summary>Has to be called by the ship's creator, after the level is set.</summary>
    public void Setup(QorBattleController2? pbc)
    {
        attachWeapon(pbc);
        normalSkillIndex = skillLevel - 1;
        if (normalSkillDelayTime > AtOnce)
            StartRoutine(startNormalSkill());
        else
            GoNormalSkillNowIndex();
    }

    void attachWeapon(QorBattleController2? owner)
    {
        if (owner.Alive()?.GetAvatar()?.GetNormalEquipObject() is not { } weapon || weapon.GetBelow<MeshRenderer>() is not { } look
            || weapon.GetBelow<MeshHolder>()?.SharedMesh.Alive() is not { } mesh)
        {
            return;
        }
        var armed = skillLevelWeaponCounts.ElementAtOrDefault(skillLevel - 1);
        for (var i = 0; i < weaponNodes.Length; i++)
        {
            if (weaponNodes[i].Alive()?.Object is not { } mount || mount.GetBelow<MeshRenderer>() is not { } renderer
                || mount.GetBelow<MeshHolder>() is not { } holder)
                continue;
            renderer.Enabled = i < armed;
            if (i < armed)
                (renderer.SharedMaterials, holder.SharedMesh) = (look.SharedMaterials, mesh);
        }
    }

    IEnumerator startInvisible()
    {
        SetDisplay(false, false);
        for (var frame = 0; frame < startInvisibleFrame; frame++)
            yield return null;
        SetDisplay(true, false);
    }

    IEnumerator startNormalSkill()
    {
        yield return Wait.Seconds(normalSkillDelayTime);
        GoNormalSkillNowIndex();
    }
}
