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
        shown.Add(balloon);
        return balloon;
    }

    /// <summary>
    /// Where a balloon covers none that was there before: beside it if a small step is enough, above it, or towards the middle of the screen.
    /// </summary>
    internal Vector3 ClearOfOthers(QorBattleChatGUI balloon, Vector3 place, float edge, float highest)
    {
        foreach (var other in shown)
        {
            if (other.Alive() is not { IsSeen: true, Object.Active: true } || other.ZOffset <= balloon.ZOffset)
                continue;
            var (from, apart) = (other.Transform.LocalPosition, balloon.Size + other.Size);
            if (Math.Abs(place.X - from.X) >= apart.X || Math.Abs(place.Y - from.Y) >= apart.Y)
                continue;
            var beside = from.X + (place.X < from.X ? -apart.X : apart.X);
            if (Math.Abs(beside - place.X) < balloon.Size.X && Math.Abs(beside) <= edge - balloon.Size.X)
                place.X = beside;
            else if (from.Y + apart.Y <= highest)
                place.Y = from.Y + apart.Y;
            else
                place.X = from.X + (from.X > 0 ? -apart.X : apart.X);
        }
        return place;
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
