using System.Collections;

namespace Vantoria.Game.Battle.Units.Princess;

/// <summary>The princess, who stands behind the party and kicks the chosen unit into the stage.</summary>
public partial class QorPrincessBattleController2 : QorBattleController2
{
    // Under these names the battle makes the units that an order brings in.
    public const string PlayerPrincessOrderUnitAvatarName = "playerPrincessOrderUnit";
    public const string FriendPrincessOrderUnitAvatarName = "friendPrincessOrderUnit";
    public const string PlayerPrincessOrderUnitBallAvatarName = PlayerPrincessOrderUnitAvatarName + "Ball";
    public const string FriendPrincessOrderUnitBallAvatarName = FriendPrincessOrderUnitAvatarName + "Ball";

    /// <summary>Share of the way that she walks in a second while the player pulls.</summary>
    public float walkSpeed = 2;

    /// <summary>Units per second.</summary>
    public float walkSpeedLimit = 1;

    /// <summary>Distance that she steps back for each unit of the pull.</summary>
    public float walkRange = 1;

    /// <summary>Speed of the run to the kick, in units per second.</summary>
    public float runSpeed = 5;

    public float returnSpeed = 2;

    public PrincessType m_PrincessType;

    /// <summary>Seconds in which the unit of an order fades after its shot.</summary>
    public float m_FadeOutTimeForPrincessOrderUnit = 1;

    /// <summary>Her place when she rests; she never goes farther toward the enemies.</summary>
    internal Vector3 basePosition;

    /// <summary>The place of the unit that she kicks.</summary>
    internal Vector3 playerPosition;

    internal Transform? playerComaTransform;
    internal Vector3 targetPosition;
    internal PrincessType m_UsingPrincessOrder;
    internal QorPrincessDressSkillData m_PlayerPrincessDressSkillData = new(), m_FriendPrincessDressSkillData = new();
    internal PrincessOrderStates m_PrincessOrderState;

    Transform? baseTransform;

    QorPrincessExDressBodyData? exDressBodyData;
    bool isRunSkillAnime, findWalkAnimation;

    /// <summary>The player's princess, or that of the supporting friend.</summary>
    public enum PrincessType
    {
        None = 0,
        Player = 1,
        Friend = 2,
    }

    /// <summary>Progress of an order to the princess.</summary>
    public enum PrincessOrderStates
    {
        None = 0,
        WaitForShot = 1,
        Shot = 2,
    }

    public float FadeOutTimeForPrincessOrderUnit => m_FadeOutTimeForPrincessOrderUnit;

    public PrincessOrderStates PrincessOrderState => m_PrincessOrderState;

    public PrincessType GetPrincessType() => m_PrincessType;

    public void SetBasePosition(Vector3 pos) => basePosition = pos;

    public void SetBaseComaPosition(Transform? t) => baseTransform = t;

    public void SetPlayerPosition(Vector3 pos) => playerPosition = pos;

    public void SetPlayerComaTransform(Transform? t) => playerComaTransform = t;

    public void SetTargetPosition(Vector3 pos) => targetPosition = pos with { Z = MathF.Min(pos.Z, basePosition.Z) };

    /// <summary>Lets the princess step back as far as the unit is pulled.</summary>
    public void SetShotVector(Vector3 vec) =>
        SetTargetPosition(playerPosition with { Z = playerPosition.Z - walkRange * vec.Z * PullMoveRatio });

    public virtual IEnumerator NotifyBattleInitialize()
    {
        LoadBodyData();
        findWalkAnimation = exDressBodyData == null || GetAvatar()?.GetAnimation()?["walk"] != null;
        yield return null;
    }

    /// <summary>Applies the movement settings of her dress.</summary>
    void LoadBodyData()
    {
        if (exDressBodyData == null)
            exDressBodyData = GetAvatar()?.GetAvatarBody()?.Object.Get<QorPrincessExDressBodyData>();
    }

    public bool IsWinRotationEnable() => exDressBodyData.Alive()?.enableWinRotation ?? true;

    /// <summary>Plays the win: some dresses have one of their own, but between waves all cheer alike.</summary>
    public override void GoWinSkill()
    {
        if (exDressBodyData.Alive() is { winMotionEventSkillIndex: >= 0 and var own }
            && QorBattleManager.Instance.Alive() is { battleState: not QorBattleManager.BattleState.NextWave })
            GoEventSkill(own, false);
        else
            base.GoWinSkill();
    }

    /// <summary>Her joy over a victory, or her anger over a defeat.</summary>
    internal void ShowMood(SceneObject? template, Vector3 offset, float seconds)
    {
        if (template.Alive() is null || Instantiate(template, Transform.Parent) is not { } effect)
            return;
        effect.Transform.Position = Transform.Position + offset;
        effect.Transform.LocalRotation = Quaternion.Identity;
        effect.Transform.LocalScale = Vector3.One;
        Destroy(effect, seconds);
    }

    /// <summary>Skills of the new dress take the places of her own.</summary>
    public override void NotifyChangeEquip()
    {
        base.NotifyChangeEquip();
        var names = GetAvatar()?.GetAvatarAdditionalData()?.normalSkillNames ?? [];
        for (var i = 0; i < names.Length && i < normalSkillNames.Count; i++)
        {
            if (!string.IsNullOrEmpty(names[i]))
                normalSkillNames[i] = names[i];
        }
    }

    protected override void CreationStep()
    {
        m_PlayerPrincessDressSkillData.Initialize(GetPrincessItemId(PrincessType.Player));
        m_FriendPrincessDressSkillData.Initialize(GetPrincessItemId(PrincessType.Friend));
        // Added before the base collects the unit's asset bundles.
        AddUseAssetBundleNames(m_PlayerPrincessDressSkillData.GetUseAssetBundleNames());
        AddUseAssetBundleNames(m_FriendPrincessDressSkillData.GetUseAssetBundleNames());
        base.CreationStep();
    }
}
