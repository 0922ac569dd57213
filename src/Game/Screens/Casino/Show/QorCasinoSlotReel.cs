using System.Collections;

namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>A drum of the medal house. Five symbols run down; one that leaves at the bottom returns on top as the next of the strip.</summary>
public class QorCasinoSlotReel : Component
{
    public const int SYMBOL_PREFAB_NUM = 5;
    public const float CELL_HEIGHT = 110;

    /// <summary>Units a second, and a second more in each second.</summary>
    public const float MAX_SPIN_SPEED = 15015, ADD_SPIN_SPEED = 10001;

    const float shakePower = 2, shakeTime = .2f;

    public SceneObject? slotSymbolPrefab;

    internal readonly QorCasinoSlotSymbol[] slotSymbol = new QorCasinoSlotSymbol[SYMBOL_PREFAB_NUM];

    SPIN_STOP_STATE spinStopState;
    int centerPrefabIndex, symbolCount;

    IReadOnlyList<SLOT_SYMBOL> listSymbol = [];

    /// <summary>Numbers of free spins while those are drawn; otherwise empty.</summary>
    int[] listFreeGameNumber = [];

    int freeGameNumberCount;
    float spinSpeed, stopEndMove, shakeNowTime, shakeStartPosY;

    public enum SPIN_STOP_STATE
    {
        SSS_NONE = 0,
        SSS_STOP_POINT_RUNNING = 1,
        SSS_STOP_SHAKE = 2,
        SSS_STOP_COMPLETE = 3,
    }

    public bool IsAnimation { get; private set; }

    /// <summary>Units a second.</summary>
    public float Speed => IsAnimation && spinStopState <= SPIN_STOP_STATE.SSS_STOP_POINT_RUNNING ? spinSpeed : 0;

    int Length => listSymbol.Count;

    public void Init(IReadOnlyList<SLOT_SYMBOL> reelSymbolList)
    {
        (listSymbol, centerPrefabIndex, symbolCount) = (reelSymbolList, 2, reelSymbolList.Count - 1);
        for (var i = 0; i < SYMBOL_PREFAB_NUM; i++)
        {
            slotSymbol[i] = Instantiate(slotSymbolPrefab, Transform)!.Get<QorCasinoSlotSymbol>()!;
            slotSymbol[i].Transform.LocalPosition = new(0, CELL_HEIGHT * (i - 2), 0);
            FeedSymbol(i);
        }
    }

    /// <summary>A spin that goes on after the game was left begins at full speed.</summary>
    public IEnumerator StartSpin(bool isMax)
    {
        (IsAnimation, spinStopState, spinSpeed) = (true, SPIN_STOP_STATE.SSS_NONE, isMax ? MAX_SPIN_SPEED : 0);
        while (!SpinProcess())
            yield return null;
        (shakeNowTime, shakeStartPosY) = (0, Transform.LocalPosition.Y);
        yield return null;
        while ((shakeNowTime += Time.Frame) <= shakeTime)
        {
            SetHeight(shakeStartPosY + MathF.Sin(-4 * MathF.PI * shakeNowTime / shakeTime) * shakePower);
            yield return null;
        }
        SetHeight(shakeStartPosY);
        (spinStopState, IsAnimation) = (SPIN_STOP_STATE.SSS_STOP_COMPLETE, false);
    }

    /// <summary>From its next spin on the drum shows numbers, mixed, instead of symbols.</summary>
    public void FreeGameNumberChoiceMode(int fewest, int most)
    {
        listFreeGameNumber = [.. Enumerable.Range(fewest, most - fewest + 1)];
        for (var left = listFreeGameNumber.Length; left > 1; left--)
        {
            var drawn = Rand.Aside.Range(0, left);
            (listFreeGameNumber[drawn], listFreeGameNumber[left - 1]) = (listFreeGameNumber[left - 1], listFreeGameNumber[drawn]);
        }
        freeGameNumberCount = 0;
    }

    /// <summary>Stops with the number in the middle row.</summary>
    public void StopSpinFreeGame(int number)
    {
        var length = listFreeGameNumber.Length;
        // Due there at the next cell.
        var next = ((freeGameNumberCount - SYMBOL_PREFAB_NUM + 2) % length + length) % length;
        var away = (Array.IndexOf(listFreeGameNumber, number) - next + length) % length;
        stopEndMove = CELL_HEIGHT * away + ToNextCell();
        spinStopState = SPIN_STOP_STATE.SSS_STOP_POINT_RUNNING;
    }

    /// <summary>Symbols again; the strip stands where it stood.</summary>
    public void NormalGameMode()
    {
        listFreeGameNumber = [];
        for (var up = 0; up < SYMBOL_PREFAB_NUM; up++)
            slotSymbol[(centerPrefabIndex - 2 + up + SYMBOL_PREFAB_NUM) % SYMBOL_PREFAB_NUM]
                .Show(listSymbol[(symbolCount + SYMBOL_PREFAB_NUM - up) % Length]);
    }

    /// <summary>Symbol in a row: 1 above the middle, -1 below.</summary>
    public QorCasinoSlotSymbol At(int row) => slotSymbol[(centerPrefabIndex + row + SYMBOL_PREFAB_NUM) % SYMBOL_PREFAB_NUM];

    /// <param name="stopSymbolIndex">Counts from 1; this one of the strip comes to rest in the middle row.</param>
    public void StopSpin(int stopSymbolIndex)
    {
        var away = SYMBOL_PREFAB_NUM + symbolCount - 2;
        var goal = stopSymbolIndex - 1 + (Length < away ? Length : 0);
        var cells = away - goal;
        stopEndMove = CELL_HEIGHT * (cells > 0 ? cells : cells + Length) + ToNextCell();
        spinStopState = SPIN_STOP_STATE.SSS_STOP_POINT_RUNNING;
    }

    float ToNextCell()
    {
        var height = slotSymbol[0].Transform.LocalPosition.Y;
        var rest = MathF.Abs(height % CELL_HEIGHT);
        return height >= 0 ? rest : CELL_HEIGHT - rest;
    }

    /// <summary>True in the frame that reaches the stop.</summary>
    bool SpinProcess()
    {
        spinSpeed = Math.Min(MAX_SPIN_SPEED, spinSpeed + ADD_SPIN_SPEED * Time.Frame);
        // In steps of a cell, so that no symbol comes round twice in one.
        for (var left = spinSpeed * Time.Frame; left >= 0; left -= CELL_HEIGHT)
        {
            var step = Math.Min(left, CELL_HEIGHT);
            var stops = spinStopState == SPIN_STOP_STATE.SSS_STOP_POINT_RUNNING && stopEndMove <= step;
            if (stops)
                (step, spinStopState) = (stopEndMove, SPIN_STOP_STATE.SSS_STOP_SHAKE);
            else if (spinStopState == SPIN_STOP_STATE.SSS_STOP_POINT_RUNNING)
                stopEndMove -= step;
            for (var i = 0; i < SYMBOL_PREFAB_NUM; i++)
            {
                var node = slotSymbol[i].Transform;
                var height = node.LocalPosition.Y - step;
                node.LocalPosition = new(0, stops ? height : HeightLimitCheck(i, height), 0);
            }
            if (stops)
                return true;
        }
        return false;
    }

    float HeightLimitCheck(int index, float posY)
    {
        if (posY > -2 * CELL_HEIGHT)
            return posY;
        FeedSymbol(index);
        centerPrefabIndex = (centerPrefabIndex + 1) % SYMBOL_PREFAB_NUM;
        return posY + CELL_HEIGHT * SYMBOL_PREFAB_NUM;
    }

    void FeedSymbol(int index)
    {
        if (listFreeGameNumber.Length > 0)
        {
            slotSymbol[index].ShowNumber(listFreeGameNumber[freeGameNumberCount]);
            freeGameNumberCount = (freeGameNumberCount + 1) % listFreeGameNumber.Length;
            return;
        }
        slotSymbol[index].Show(listSymbol[symbolCount]);
        symbolCount = (symbolCount - 1 + Length) % Length;
    }

    void SetHeight(float y) => Transform.LocalPosition = Transform.LocalPosition with { Y = y };
}
