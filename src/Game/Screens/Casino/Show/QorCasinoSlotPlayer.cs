using System.Collections;
using SLOT_STATE = Vantoria.Game.Data.Running.QorCasinoSlotData.SLOT_STATE;

namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>Shows a spin whose result is already decided: the drums, winning lines, the guest and drawn free spins.</summary>
public class QorCasinoSlotPlayer : Component
{
    const int Left = 0, Middle = 1, Right = 2;

    /// <summary>Medals from which on there is a fanfare.</summary>
    const int HIGH_PRIZE = 1000;

    /// <summary>Seconds for which all drums turn, and for which the last one is awaited.</summary>
    const float IdleTime = 1.5f, ResumedTime = 0.2f, ReachTime = 1;

    /// <summary>Seconds in which free spins are drawn, and in which a ribbon is read.</summary>
    const float NumberTime = 2.2f, ReadTime = 1.4f;

    /// <summary>Seconds for which the night bell is lit.</summary>
    const float BellTime = 1;

    const string Turning = "P_SE_Casino_Slot_Reel1", TurningFree = "P_SE_Casino_Slot_Reel2", Drawing = "P_SE_Casino_Slot_Free_Reel",
        Fanfare = "P_SE_Casino_Slot_Free_Fanfale", Drawn = "P_SE_Casino_Slot_Free_Stop", Win = "P_SE_Casino_Common_Win";

    /// <summary>Of a drum that stops, that joins two of a kind, or that shows the night bell.</summary>
    const string Stop = "P_SE_Casino_Slot_Stop1", StopReach = "P_SE_Casino_Slot_Stop2", StopBell = "P_SE_Casino_Slot_Stop3";

    public QorCasinoSlotReel[] arySlotReel = [];
    public QorCasinoSlotGUI guiSlot;
    public QorCasinoSlotDefeatGUI guiDefeat;
    public QorCasinoAnimSymbolHit animSymbolHit;
    public QorCasinoAnimFreeGame animFreeGame;

    /// <summary>Lever of the cabinet.</summary>
    public RotationTween Lever;

    int reelSpinSoundId;

    static QorCasinoSlotData Slot => Run.casinoInfo.casinoSlotData;

    internal void Init(ReelStrips strips)
    {
        for (var drum = 0; drum < arySlotReel.Length; drum++)
            arySlotReel[drum].Init(strips.Drums[drum]);
    }

    /// <summary>From the state in which the spin was kept to its end; nothing is paid here.</summary>
    internal IEnumerator PerformSlotCoroutine(ReelGame game, bool isResume)
    {
        animSymbolHit.Clear();
        // The spin that brings free ones is played in the usual light, unless it is a free one itself.
        guiSlot.SwitchSpriteBG(Slot.IsFreeGame() && (guiSlot.IsPerformBG || !Slot.isFreeGameStart));
        if (isResume && guiSlot.IsPerformBG)
            animFreeGame.ShowLeft(Slot.freeGameCount);
        yield return Turn(isResume);
        yield return StopDrums(game);
        if (game.Hits != 0)
            yield return Celebrate(game.Hits);
        if (Slot.isEnemyDead)
            yield return SendGuestAway();
        if (Slot.isFreeGameStart)
            yield return DrawFreeGames();
        else if (Slot.IsFreeGame())
            yield return CountFreeGame();
        guiDefeat.Rest();
        Slot.slotState = SLOT_STATE.SS_RESULT;
    }

    protected override void DestructionStep() => Silence();

    static void PlaySound(string sound) => QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, 1, 1);

    IEnumerator Turn(bool isResume)
    {
        Lever.Restart();
        StartLoop(guiSlot.IsPerformBG ? TurningFree : Turning);
        foreach (var reel in arySlotReel)
            reel.StartRoutine(reel.StartSpin(isMax: isResume));
        Slot.slotState = SLOT_STATE.SS_IDLE;
        yield return Wait.Seconds(isResume ? ResumedTime : IdleTime);
    }

    IEnumerator StopDrums(ReelGame game)
    {
        Slot.slotState = SLOT_STATE.SS_STOP;
        var reaches = game.Reaches;
        yield return WaitStop(Left, Stop);
        yield return WaitStop(Middle, Slot.isFreeGameStart ? StopBell : reaches != 0 ? StopReach : Stop);
        if (reaches != 0)
        {
            guiSlot.Darken(true);
            guiDefeat.Await();
            Mark(reaches, Middle, symbol => symbol.PlayReachPerform());
            yield return Wait.Seconds(ReachTime);
        }
        yield return WaitStop(Right, Stop);
        Silence();
        StopMarks();
        guiDefeat.Rest();
        guiSlot.Darken(false);
    }

    IEnumerator WaitStop(int drum, string sound)
    {
        arySlotReel[drum].StopSpin(Slot.reelStopIndex[drum]);
        while (arySlotReel[drum].Speed > 0)
            yield return null;
        PlaySound(sound);
        while (arySlotReel[drum].IsAnimation)
            yield return null;
    }

    IEnumerator Celebrate(int hits)
    {
        Mark(hits, Right, symbol => symbol.PlayHitPerform());
        guiDefeat.Hit();
        if (Slot.addMedal >= HIGH_PRIZE)
            PlaySound(Win);
        if (!Slot.IsNextFreeGame())
            guiDefeat.SetEnemyHpBar(Slot.enemyHp - Slot.enemyAddDamage);
        animSymbolHit.Play(Slot.addMedal);
        while (animSymbolHit.IsFlying)
            yield return null;
        yield return Wait.Seconds(.4f);
        StopMarks();
    }

    IEnumerator SendGuestAway()
    {
        PlaySound(Win);
        animFreeGame.ShowReward(Slot.enemyCompleteRewardMedal);
        yield return StartRoutine(guiDefeat.Defeat());
        animFreeGame.Hide();
    }

    /// <summary>The middle drum turns numbers and stops at that of the free spins.</summary>
    IEnumerator DrawFreeGames()
    {
        Slot.slotState = SLOT_STATE.SS_FREE_GAME_LOT;
        var drum = arySlotReel[Middle];
        PlaySound(Fanfare);
        guiDefeat.Await();
        for (var row = -1; row <= 1; row++)
            if (drum.At(row) is { SlotSymbol: SLOT_SYMBOL.SS_INTO_SYMBOL } bell)
                bell.PlayHitPerform();
        yield return Wait.Seconds(BellTime);
        StopMarks();
        guiSlot.SwitchSpriteBG(true);
        drum.FreeGameNumberChoiceMode(Math.Min(Slot.freeGameLimitCount[0], Slot.freeGameCount),
            Math.Max(Slot.freeGameLimitCount[1], Slot.freeGameCount));
        StartLoop(Drawing);
        drum.StartRoutine(drum.StartSpin(isMax: false));
        yield return Wait.Seconds(NumberTime);
        drum.StopSpinFreeGame(Slot.freeGameCount);
        while (drum.IsAnimation)
            yield return null;
        Silence();
        PlaySound(Drawn);
        drum.At(0).PlayHitPerform();
        guiDefeat.Hit();
        animFreeGame.ShowWon(Slot.freeGameCount);
        yield return Wait.Seconds(ReadTime);
        StopMarks();
        drum.NormalGameMode();
    }

    IEnumerator CountFreeGame()
    {
        var left = Slot.freeGameCount - 1;
        animFreeGame.ShowLeft(left);
        if (left > 0)
            yield break;
        yield return Wait.Seconds(ReadTime);
        animFreeGame.Hide();
        guiSlot.SwitchSpriteBG(false);
    }

    /// <param name="last">The drum up to which the lines are seen.</param>
    void Mark(int lines, int last, Action<QorCasinoSlotSymbol> mark)
    {
        for (var i = 0; i < ReelStrips.Lines.Length; i++)
        {
            if ((lines >> i & 1) == 0)
                continue;
            var (left, middle, right) = ReelStrips.Lines[i];
            ReadOnlySpan<int> rows = [left, middle, right];
            for (var drum = 0; drum <= last; drum++)
                mark(arySlotReel[drum].At(rows[drum]));
        }
    }

    void StopMarks()
    {
        foreach (var reel in arySlotReel)
            foreach (var symbol in reel.slotSymbol)
                symbol.StopPerform();
    }

    void StartLoop(string sound)
    {
        Silence();
        reelSpinSoundId = QorSoundManager2.Instance.Alive()?.PlayAssetLoopSe(sound, 0.7f, 1) ?? 0;
    }

    void Silence()
    {
        if (reelSpinSoundId != 0)
            QorSoundManager2.Instance.Alive()?.StopLoop(reelSpinSoundId);
        reelSpinSoundId = 0;
    }
}
