using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Lines over the battle that tell what is special about the place, its units, and what happens to them. Each is told once, and long enough to be read.
/// </summary>
[Passing]
internal sealed class BattleHints(QorBattleManager battle)
{
    /// <summary>Told when a flat kick has come back, and when a new player can choose for the first time who flies.</summary>
    const int SentBackText = 2005254, WheelText = 2005255;

    /// <summary>What an effect does to a companion, and who helps; by the number of the effect.</summary>
    const int AilmentTexts = 901000000;

    /// <summary>Seconds in which a line is read that comes while others are due.</summary>
    const float Reading = 3.2f;

    readonly HashSet<int> told = [];

    /// <summary>The last kick was a flat one that has come back.</summary>
    bool isSentBack;

    /// <summary>Until then a line about what lies on a companion, or what he has taken, is being read.</summary>
    float readAt;

    /// <summary>The unit that the line of this kick is about: whoever aims should see it.</summary>
    public QorBattleController2? Unit { get; private set; }

    /// <summary>The very first battle has enough to teach; whoever has won the second one has found out.</summary>
    bool IsWheelNew => battle.nowStageID == QorUserData.FirstStage + 1 && User.GetStageClearData(battle.nowStageID) is not { Clear: > 0 };

    bool IsPlaceUntold => battle.nowWaveScr.Alive() is { hintText: > 0 } stage && !told.Contains(stage.hintText);

    /// <summary>Whoever rejoices or has lost no longer needs advice for this wave.</summary>
    bool IsDecided => battle.battleState is not (QorBattleManager.BattleState.Enter or QorBattleManager.BattleState.Battle);

    /// <summary>The sign of a new wave passes over the stage.</summary>
    public bool IsWaveSignSeen => battle.battleSystemGUI.Alive()?.waveGUI.Alive()?.IsSeen == true;

    public void Forget() => told.Clear();

    /// <summary>Other things are in the way now.</summary>
    public void BeginWave() => isSentBack = false;

    public void NoteSentBack()
    {
        battle.Tricks.KicksSentBack++;
        isSentBack = true;
    }

    /// <summary>Before the camera shows whom the next line is about. The texts are numbered by how urgent they are.</summary>
    public void ChooseUnit()
    {
        Unit = IsPlaceUntold ? null
            : battle.enemyUnits.Concat(battle.gimmickUnits).Concat(battle.supporterUnits).Where(IsUntold).MinBy(unit => unit.hintText);

        bool IsUntold(QorBattleController2? entry) =>
            entry.Alive() is { HasHint: true } other && other.IsRunning() && !told.Contains(other.hintText);
    }

    /// <summary>
    /// One with each kick, so that there is time to read it. That about the place concerns all kicks, and comes first, but for a mistake just made.
    /// </summary>
    public void TellNext()
    {
        // A new player hears of it at once, and each time it takes one more.
        var isMistaken = isSentBack && battle.Tricks.KicksSentBack > SlotMark.ToldOfFlatKicks.Value && !told.Contains(SentBackText);
        isSentBack = false;
        var text = isMistaken ? SentBackText
            : IsWheelNew && !told.Contains(WheelText) ? WheelText
            : IsPlaceUntold ? battle.nowWaveScr!.hintText : Unit.Alive()?.hintText ?? 0;
        if (text == 0)
            return;
        told.Add(text);
        if (isMistaken)
            SlotMark.ToldOfFlatKicks.Value++;
        Tell(text);
    }

    /// <summary>As soon as the last line has been read, and the sign of the wave no longer lies over it.</summary>
    public void Tell(int text)
    {
        if (Time.Now < readAt || IsWaveSignSeen)
            battle.StartRoutine(TellLater(text, readAt));
        else
            TellNow(text);
    }

    /// <summary>In place of any other.</summary>
    public void TellNow(int text) => Show(Tables.GetText(text));

    /// <summary>At once, but only the first time.</summary>
    public void TellOnce(int text, int value = 0)
    {
        if (told.Add(text))
            Show(EffectText.With(Tables.GetText(text), value));
    }

    /// <summary>What the thing does that a companion has taken in flight, the first time.</summary>
    public void TellOfThing(int text)
    {
        if (!told.Add(text))
            return;
        readAt = Time.Now + Reading;
        TellNow(text);
    }

    /// <summary>Whoever strikes in vain has missed it.</summary>
    public void TellAgain(int text) => told.Remove(text);

    /// <summary>What lies on a companion, the first time that it does so.</summary>
    public void TellOfAilment(BuffType effect)
    {
        var text = AilmentTexts + (int)effect;
        if (Tables.GetText(text) == "" || !told.Add(text))
            return;
        var start = MathF.Max(Time.Now, readAt);
        readAt = start + Reading;
        battle.StartRoutine(TellLater(text, start));
    }

    IEnumerator TellLater(int text, float time)
    {
        var wave = battle.nowWaveIndex;
        while (Time.Now < time || IsWaveSignSeen)
            yield return null;
        if (battle.nowWaveIndex == wave && !IsDecided)
            TellNow(text);
        else
            told.Remove(text);
    }

    void Show(string line)
    {
        if (battle.PauseMenu.IsOpen)
            battle.StartRoutine(ShowUncovered(line));
        else
            battle.battleStageGUI.Alive()?.ShowNews(line);
    }

    /// <summary>Behind the pause menu nobody reads: what is due there comes after it, one line after another.</summary>
    IEnumerator ShowUncovered(string line)
    {
        while (battle.PauseMenu.IsOpen)
            yield return null;
        var start = MathF.Max(Time.Now, readAt);
        readAt = start + Reading;
        while (Time.Now < start || IsWaveSignSeen)
            yield return null;
        if (!IsDecided)
            Show(line);
    }
}
