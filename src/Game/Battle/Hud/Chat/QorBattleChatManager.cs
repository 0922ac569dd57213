namespace Vantoria.Game.Battle.Hud.Chat;

/// <summary>Shows messages of units in speech balloons.</summary>
public partial class QorBattleChatManager : Component
{
    /// <summary>Each new balloon lies so far in front of the others.</summary>
    const float Step = 0.1f;

    /// <summary>Number of balloons created ahead of their first use.</summary>
    const int Ready = 2;

    public SceneObject? m_BattleChatGUITemplate;

    readonly List<QorBattleChatGUI> shown = [];

    protected override void StartStep()
    {
        QorBattleManager.Instance.Alive()?.battleChatManager = this;
        QorObjectPoolManager.Instance.Alive()?.PrePooled(m_BattleChatGUITemplate, Ready, delayPool: true);
    }

    protected override void DestructionStep()
    {
        if (QorBattleManager.Instance.Alive() is { } battle && battle.battleChatManager == this)
            battle.battleChatManager = null;
    }

    /// <summary>Null without a template.</summary>
    public QorBattleChatGUI? CreateBattleChatGUI(QorBattleChatGUIData battleChatGUIData)
    {
        FindShown();
        var front = 0f;
        foreach (var other in shown)
            front = Math.Min(front, other.ZOffset);
        if (m_BattleChatGUITemplate == null
            || QorObjectPoolManager.Instance.Alive()?.Spawn(m_BattleChatGUITemplate)?.Get<QorBattleChatGUI>() is not { } balloon)
            return null;
        balloon.Initialize(Transform, battleChatGUIData, front - Step);
        return balloon;
    }

    public void ClearBattleChatGUIFromOwnerId(int id)
    {
        FindShown();
        foreach (var balloon in shown)
        {
            if (balloon.GetOwnerId() == id)
                balloon.DespawnChatGUI();
        }
    }

    void FindShown() => Object.GetAllBelow(shown);
}
