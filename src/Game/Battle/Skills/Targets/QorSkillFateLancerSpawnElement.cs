namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Its child reaches from the owner to the owner's target: a part of its model lies at either end.</summary>
public class QorSkillFateLancerSpawnElement : QorSkillSpawnElement2
{
    /// <summary>Parts of the child's model.</summary>
    public string m_EnemyTargetNodeName = "", m_PlayerTargetNodeName = "";

    /// <summary>Part of the owner's model which the child's end follows; without one it stays where the owner stood.</summary>
    public string m_PlayerTraceNodeName = "";

    Transform? m_PlayerTargetNode, m_PlayerTraceNode;

    protected override void Spawn(string name)
    {
        base.Spawn(name);
        if (parentBattleController.Alive() is not { } owner || spawnedObject.Alive()?.Get<QorBattleController2>()?.myAvatar.Alive() is not { } model)
            return;
        if (model.GetNode(m_EnemyTargetNodeName) is { } far
            && QorSkillPoolManager.Instance.GetBattleController(owner.GetEnemyTargetID()) is { } enemy)
            far.Position = enemy.Transform.Position;
        if (model.GetNode(m_PlayerTargetNodeName) is not { } near)
            return;
        if (m_PlayerTraceNodeName == "")
            near.Position = owner.Transform.Position;
        else if (owner.myAvatar.Alive()?.GetNode(m_PlayerTraceNodeName) is { } hand)
            (near.Position, m_PlayerTargetNode, m_PlayerTraceNode) = (hand.Position, near, hand);
    }

    public override void UpdateElement()
    {
        base.UpdateElement();
        if (m_PlayerTargetNode.Alive() is { } near && m_PlayerTraceNode.Alive() is { } hand)
            near.Position = hand.Position;
    }

    /// <summary>Drops the nodes: by its next use, the child may long belong to another skill.</summary>
    public override void Recycle()
    {
        base.Recycle();
        m_PlayerTargetNode = m_PlayerTraceNode = null;
    }
}
