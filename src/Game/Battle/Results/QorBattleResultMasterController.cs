using ResultType = Vantoria.Game.Battle.Results.QorBattleResultConst.ResultType;

namespace Vantoria.Game.Battle.Results;

/// <summary>A thing has become a master and makes the player stronger for good.</summary>
public class QorBattleResultMasterController : ResultCutIn
{
    const float LinesX = 55, CharacterX = -80, BadgeScale = 1.333f;

    /// <summary>Seconds from the tap to the explanation.</summary>
    const float HelpDelay = 0.5f;

    /// <summary>Layouts, indexed by <see cref="ResultType"/>.</summary>
    public MasterLayout[] layouts = [];

    /// <summary>Icon of the value that a dress increases.</summary>
    public Sprite? SubParam;

    /// <summary>Heights, indexed by <see cref="MaxBonusIconPos"/>.</summary>
    public float[] posYIcon = [-280, -253, -307], posYLabel = [-285, -260, -311];

    /// <summary>Bonuses whose stars are still flying, the oldest first.</summary>
    readonly Queue<MaxBonus> maxBonus = [];

    MaxBonus shown = new(0, 0);
    bool isExplained;

    public ResultType ResultType { get; set; }

    /// <summary>Heights for one line, and for two.</summary>
    public enum MaxBonusIconPos
    {
        Single = 0,
        Upper = 1,
        Lower = 2,
        Max = 3,
    }

    /// <summary>Layout of one of the four kinds.</summary>
    public class MasterLayout
    {
        public SceneObject? root;
        public Sprite? icon;
        public Label attackLabel, hpLabel;

        /// <summary>The stars set out from them.</summary>
        public QorResultIcon? attackIcon, hpIcon;
    }

    /// <summary>Bonus of a mastered item, and the number of its stars that are still flying.</summary>
    public class MaxBonus(int atk, int hp)
    {
        public int atk = atk, hp = hp;
        public int deQueueCnt = (atk > 0 ? 1 : 0) + (hp > 0 ? 1 : 0);

        /// <summary>Counts an arrived star.</summary>
        /// <returns>True for the last one.</returns>
        public bool getDequeue() => deQueueCnt > 0 && --deQueueCnt == 0;
    }

    /// <summary>Starts the cut-in for a piece of the player's equipment.</summary>
    public void startCutIn(ResultType type, int bonus, ClosedCutInDelegate? message, int bonus2)
    {
        var result = QorBattleResultManager.Instance;
        Show(type, result.getItemId(type), result.getItemIconId(type), bonus, bonus2, message);
    }

    /// <summary>The bonus whose star has arrived.</summary>
    MaxBonus getDequeue()
    {
        if (!maxBonus.TryPeek(out var oldest))
            return new(0, 0);
        if (oldest.getDequeue())
            maxBonus.Dequeue();
        return oldest;
    }

    protected override void SendStars()
    {
        if (LayoutOf(ResultType) is not { } layout)
            return;
        isAnimeStarAttack = shown.atk > 0 && layout.attackIcon.Alive() != null;
        isAnimeStarHp = shown.hp > 0 && layout.hpIcon.Alive() != null;
        if (isAnimeStarAttack)
            SendStar(layout.attackIcon, targetAttack, nameof(EndStarAttack));
        if (isAnimeStarHp)
            SendStar(layout.hpIcon, targetHp, nameof(EndStarHp));
    }

    public override bool IsAnimation() => isExplained || base.IsAnimation();

    protected override void Leave()
    {
        isExplained = MasterHelp.IsDue;
        if (isExplained)
            CallLater(nameof(Explain), HelpDelay);
    }

    void Explain() => MasterHelp.Show(() => isExplained = false);

    protected override int TakeGain(bool isAttack)
    {
        var bonus = getDequeue();
        return isAttack ? bonus.atk : bonus.hp;
    }

    void Show(ResultType type, int item, int icon, int attack, int hp, ClosedCutInDelegate? message)
    {
        ResultType = type;
        for (var i = 0; i < layouts.Length; i++)
            layouts[i].root.Alive()?.SetActiveTree(i == (int)type);
        if (LayoutOf(type) is { } layout)
        {
            QorIconManager2.Instance.Alive()?.ApplyIcon(layout.icon, icon);
            ShowLines(layout, attack, hp);
        }
        if (SubParam.Alive() is { } badge)
        {
            badge.Enabled = false;
            if (type == ResultType.prince)
                QorGenericFunction.Instance.UpdateDressSubParamIcon(item, badge, BadgeScale);
        }
        shown = new(attack, hp);
        // Entries are removed when their stars arrive, so one without stars would stay in the queue.
        if (shown.deQueueCnt > 0)
            maxBonus.Enqueue(shown);
        Open(message);
    }

    void ShowLines(MasterLayout layout, int attack, int hp)
    {
        ShowCharacter();
        ShowLine(layout.attackLabel, layout.attackIcon, Counted.Attack, attack);
        ShowLine(layout.hpLabel, layout.hpIcon, Counted.Hp, hp);
        Counted = (Counted.Attack + attack, Counted.Hp + hp);

        var x = LeftOf(layout.attackLabel.Text, layout.hpLabel.Text) + LinesX;
        MoveTo(characterIcon, x + CharacterX, posYIcon[0]);
        var (upper, lower) = attack >= 1 && hp >= 1 ? (MaxBonusIconPos.Upper, MaxBonusIconPos.Lower)
            : (MaxBonusIconPos.Single, MaxBonusIconPos.Single);
        MoveTo(layout.attackIcon, x, posYIcon[(int)upper]);
        MoveTo(layout.attackLabel, null, posYLabel[(int)upper]);
        MoveTo(layout.hpIcon, x, posYIcon[(int)lower]);
        MoveTo(layout.hpLabel, null, posYLabel[(int)lower]);
    }

    static void ShowLine(Label label, QorResultIcon? icon, int before, int gain)
    {
        label.Text = gain >= 1 ? Gain(before, gain) : "";
        label.Enabled = gain >= 1;
        icon.Alive()?.Object.SetActiveTree(gain >= 1);
    }

    MasterLayout? LayoutOf(ResultType type) => (uint)type < layouts.Length ? layouts[(int)type] : null;
}
