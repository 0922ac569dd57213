namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Several ropes of one unit, thrown together. A target that is chosen more than once gets as many hits along one rope.</summary>
public class QorZenigataSystem : UnitPart
{
    /// <summary>Seconds that the hits take.</summary>
    const float HitTime = 1;

    public SceneObject? m_WirePrefab;
    public int m_MaxWireNum = 5;

    /// <summary>Node of the unit's model from which the ropes are thrown.</summary>
    public string m_StartNodeName = "";

    /// <summary>Units a second.</summary>
    public float m_Speed = 10;

    public QorSkillTargetSelector m_SkillTargetSelector = new();

    /// <summary>How many targets are chosen, by the unit's attack.</summary>
    public List<int> m_HitCountsBySkillLevel = [];

    public QorBattleCameraFocusInfo m_BattleCameraFocusInfo = new() { cameraMode = QorBattleCameraFocusInfo.CameraMode.CharacterAndSelectList };

    internal readonly List<QorWireSystem> m_Wires = [];

    readonly List<int> m_TargetIds = [];
    QorBattleController2? m_Owner;
    QorVadiroPlayerBodyData? m_VadiroPlayerBodyData;

    protected override void CreationStep() => Unit.Attack.Ended += Reset;

    internal override void Loaded()
    {
        if (m_Wires.Count == 0)
            Initialize(Unit);
    }

    public void Initialize(QorBattleController2? owner)
    {
        if (m_WirePrefab == null || owner == null)
            return;
        m_Wires.Clear();
        for (var i = 0; i < m_MaxWireNum; i++)
        {
            var wire = new QorWireSystem();
            wire.Create(owner, m_WirePrefab, owner.Transform);
            m_Wires.Add(wire);
        }
        m_Owner = owner;
        m_VadiroPlayerBodyData = owner.GetAvatar()?.GetAvatarBody()?.Object.Get<QorVadiroPlayerBodyData>();
    }

    /// <summary>Runs after the unit has moved.</summary>
    internal override void LateStep()
    {
        if (m_Owner.Alive() is not { } owner)
            return;
        foreach (var wire in m_Wires)
        {
            if (wire.myWireScr.Alive()?.wireLinking == true)
                wire.UpdateWire(owner.Transform.LocalScale.Z);
        }
    }

    /// <summary>Selects the targets of the ropes; call <see cref="Reset"/> first.</summary>
    public bool TargetLock(int hitLayerMask)
    {
        if (m_Owner.Alive() is not { } owner || owner.GetSkillManager() is not { } skills)
            return false;
        m_SkillTargetSelector.SearchTarget(owner.Transform.Position, hitLayerMask, skills.skillScaleSize, searchCoin: true);
        if (m_SkillTargetSelector.GetTargetCount() == 0)
            return false;
        m_TargetIds.Clear();
        for (var left = m_HitCountsBySkillLevel.ElementAtOrDefault(owner.normalSkillIndex); left > 0; left--)
        {
            var id = m_SkillTargetSelector.ChoiceTarget();
            SetWireTarget(id);
            m_TargetIds.Add(id);
        }
        SetWirePivot();
        return m_TargetIds.Count > 0;
    }

    /// <summary>Counts another hit for a unit that has a rope, or gives it the next free one.</summary>
    public void SetWireTarget(int id)
    {
        var wire = m_Wires.Find(wire => wire.targetId == id) ?? m_Wires.Find(wire => wire.targetId == 0);
        if (wire is null || id == 0 || m_Owner.Alive() is not { } owner
            || QorSkillPoolManager.Instance.Alive()?.GetBattleController(id) is not { } unit)
            return;
        if (wire.targetId == 0)
            wire.SetWireTarget(unit.GetAimTransform(owner.Transform.Position, m_VadiroPlayerBodyData.Alive()?.idList), id);
        wire.hitCount++;
    }

    public void SetWirePivot()
    {
        if (m_Owner.Alive()?.GetAvatar()?.GetNode(m_StartNodeName) is not { } node)
            return;
        foreach (var wire in m_Wires)
            wire.SetWirePivot(node);
    }

    public void SetWireLink(bool on)
    {
        foreach (var wire in m_Wires)
            wire.SetWireLink(on);
    }

    /// <summary>Seconds until the last one is there.</summary>
    public float StartWireShot(float animationTime = 0)
    {
        SetWireLink(true);
        var longest = 0f;
        foreach (var wire in m_Wires)
        {
            if (wire.targetId != 0 && wire.myWireScr.Alive()?.wireTarget.Alive() is { } target)
                longest = Math.Max(longest, wire.StartWireShot(target.Position, m_Owner!.Transform, m_Speed, animationTime));
        }
        return longest;
    }

    public void EndWireShot(float animationTime = 0)
    {
        foreach (var wire in m_Wires)
            wire.EndWireShot(animationTime);
    }

    /// <summary>Starts the skill on each one that a rope holds, once for each of its hits. Seconds that this takes.</summary>
    public float StartWireHit(string? skillName)
    {
        foreach (var wire in m_Wires)
        {
            for (var left = wire.targetId == 0 ? 0 : wire.hitCount; left > 0; left--)
            {
                if (QorSkillPoolManager.Instance.Alive()?.GetBattleController(wire.targetId)?.IsBattle() == true
                    && wire.GetWireTargetPosition(out var place))
                    m_Owner.Alive()?.GoDirectSkill(skillName, false, place with { X = 0 }, Quaternion.Identity, 1);
            }
        }
        return HitTime;
    }

    public void Reset()
    {
        foreach (var wire in m_Wires)
        {
            wire.ResetWireTarget();
            wire.EndWireShot();
            wire.SetWireLink(false);
        }
        m_TargetIds.Clear();
    }

    public List<int> GetTargetIds() => m_TargetIds;

    public QorBattleCameraFocusInfo GetBattleCameraFocusInfo() => m_BattleCameraFocusInfo;
}
