namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>
/// A gimmick that counts certain hits, announces the number left, and ends after the last one. Has an idle skill while the player aims.
/// </summary>
public abstract class FrontierCounter : QorFrontierGimmickBattleController
{
    /// <summary>Largest number that is announced.</summary>
    const int MostWords = 10;

    /// <summary>Attackers whose hits count.</summary>
    public AttackerMode onCharaMode;

    /// <summary>Messages for the last remaining hit, for two remaining ones, and so on.</summary>
    public QorBattleChatGUIData[] countChatData = [];

    /// <summary>Idle skill while the player aims.</summary>
    public string extraIdleSkillName = "";

    SceneObject? nowUseIdleSkill;
    QorBattleChatGUI? chatGUI;

    public enum AttackerMode
    {
        All = 0,

        /// <summary>Counts hits of a flying unit's own body.</summary>
        HitOnly = 1,

        /// <summary>Counts hits of skills.</summary>
        AttackOnly = 2,

        /// <summary>Counts hits of whoever was thrown last, by body or by skill: others in their turn would undo what the throw has done.</summary>
        ThrownOnly = 3,
    }

    protected override void LateStep()
    {
        base.LateStep();
        UsePullIdleSkill();
    }

    protected bool Counts(QorBattleController2? assailant) => assailant != null && IsRunning() && onCharaMode switch
    {
        AttackerMode.HitOnly => assailant.nowMode is CharaMode.Shot or CharaMode.HitSkill,
        AttackerMode.AttackOnly => assailant.nowMode.IsStriking(),
        AttackerMode.ThrownOnly => assailant.nowMode != CharaMode.SecondSkill && assailant == QorBattleManager.Instance.Alive()?.nowShotPlayer,
        _ => true,
    };

    /// <param name="left">Remaining hits; at 0 the gimmick disappears.</param>
    protected void Tell(int left)
    {
        chatGUI.Alive()?.DespawnChatGUI();
        if (left <= 0)
        {
            SetGimmickDead();
        }
        else if (left <= Math.Min(countChatData.Length, MostWords) && QorBattleManager.Instance.Alive()?.battleChatManager.Alive() is { } chat)
        {
            var words = countChatData[left - 1];
            words.SetTarget(this);
            chatGUI = chat.CreateBattleChatGUI(words);
        }
    }

    void UsePullIdleSkill()
    {
        if (extraIdleSkillName == "")
            return;
        var beckons = IsRunning() && QorBattleManager.Instance.Alive() is { battleState: QorBattleManager.BattleState.Battle } battle
            && battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Pull;
        if (beckons == (nowUseIdleSkill != null))
            return;
        nowUseIdleSkill.Alive()?.Get<QorSkill2>()?.EndSkill();
        nowUseIdleSkill = beckons ? GoDirectSkill(extraIdleSkillName, false, false) : null;
    }
}
