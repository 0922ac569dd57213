using System.Collections;

namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Ten bonuses, each for a score: they light up one after the other while the score is counted.</summary>
public partial class QorBattleMvpBounusGUI : QorBattleGUIBase
{
    const int Bonuses = 10;

    /// <summary>How long something that was won stays in the middle.</summary>
    const float GetTime = 1.5f;

    public QorNumberAnimationGUI scoreScr;
    public QorItemIconGUI[] iconScrs = [];
    public QorBounusScoreGUI[] scoreScrs = [];
    public QorBounusStarGUI[] starScrs = [];

    /// <summary>Icon of the latest reward.</summary>
    public QorItemIconGUI getIconScr;
    public Tweener? getIconTween;

    /// <summary>Item, count and score of each bonus.</summary>
    public int[] bounusItemIds = new int[Bonuses], bounusItemNums = new int[Bonuses], bounusItemHearts = new int[Bonuses];

    /// <summary>The next bonus that the score can reach.</summary>
    internal int nowGetIndex;

    readonly Queue<int> iconQueue = [];
    int nowPlayerScore;

    bool isRunning, iconAnime;

    static QorBattleManager Battle => QorBattleManager.Instance;

    /// <summary>A score that grows like this reaches a bonus that it had not reached before.</summary>
    internal bool IsReached(int before, int now) => Array.Exists(bounusItemHearts, score => score > before && score <= now);

    public void Init(int nowscore, int addscore)
    {
        (nowPlayerScore, nowGetIndex) = (nowscore, 0);
        for (var i = 0; i < Bonuses; i++)
        {
            var isReached = nowscore >= bounusItemHearts[i];
            iconScrs[i].Init(bounusItemIds[i], false, isReached, bounusItemNums[i]);
            iconScrs[i].changeComit(false);
            scoreScrs[i].SetNumber(bounusItemHearts[i]);
            if (!isReached)
                continue;
            starScrs[i].SwitchOn();
            nowGetIndex++;
        }
        getIconScr.Object.SetActive(false);
        scoreScr.SetNumber(nowscore, true);
    }

    /// <summary>The score grows, and with it the bonuses.</summary>
    public void Show(int addscore)
    {
        isRunning = true;
        nowPlayerScore += addscore;
        scoreScr.SetNumberAnime1(nowPlayerScore, true);
    }

    public void TapNextButton() => pushButton(BattleMenu.MvpBounusNext, 0);

    protected override void StartStep()
    {
        if (Battle is not { } battle)
            return;
        if (targetScreenRotation == ScreenRotation.V)
            battle.battleMvpBounusGUI_V = this;
        else
            battle.battleMvpBounusGUI_H = this;
    }

    protected override void DestructionStep()
    {
        if (Battle is not { } battle)
            return;
        if (battle.battleMvpBounusGUI_V == this)
            battle.battleMvpBounusGUI_V = null;
        if (battle.battleMvpBounusGUI_H == this)
            battle.battleMvpBounusGUI_H = null;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (!isRunning)
            return;
        if (nowGetIndex < Bonuses && scoreScr.GetDispNumber() >= bounusItemHearts[nowGetIndex])
        {
            iconQueue.Enqueue(bounusItemIds[nowGetIndex]);
            iconScrs[nowGetIndex].ShowNew();
            starScrs[nowGetIndex++].SwitchOn();
        }
        if (iconAnime || iconQueue.Count == 0)
            return;
        iconAnime = true;
        StartRoutine(ShowWon());
    }

    IEnumerator ShowWon()
    {
        while (iconQueue.TryDequeue(out var item))
        {
            getIconScr.Object.SetActiveTree(true);
            getIconScr.Init(item, false, false, -1);
            getIconScr.changeComit(false);
            getIconScr.Transform.LocalScale = new(0.001f);
            getIconTween.Alive()?.Restart();
            yield return Wait.Seconds(GetTime);
        }
        // The large icon would cover the others.
        getIconScr.Object.SetActive(false);
        iconAnime = false;
    }
}
