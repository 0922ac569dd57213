namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>The unit says something else in each run.</summary>
public class QorSkillBattleChatElement2 : QorSkillBaseElement2
{
    public List<QorBattleChatGUIData> battleChatGUIData = [];
    public ChatMode chatMode;

    /// <summary>What was said last, from 0. Each skill begins anew; whoever starts it again and again can let it go on from there.</summary>
    internal int chatIndex = -1;

    public enum ChatMode
    {
        Loop = 0,

        /// <summary>Stays with the last one.</summary>
        Clamp = 1,

        Random = 2,
    }

    public override void RunElement()
    {
        var count = battleChatGUIData.Count;
        if (onceFlag || recoveryFlag || count == 0 || QorBattleManager.Instance == null)
            return;
        chatIndex = chatMode switch
        {
            ChatMode.Loop => (chatIndex + 1) % count,
            ChatMode.Clamp => Math.Min(chatIndex + 1, count - 1),
            _ => Rand.Aside.Range(0, count),
        };
        QorSkillBattleChatElement.Say(battleChatGUIData[chatIndex], GetBattleController());
    }
}
