using System.Collections;

namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>The results of a draw in parcels: their positions, their opening, and the tap that opens all at once.</summary>
public abstract class ParcelPull : Component
{
    /// <summary>Seconds from the set-up to the first parcel, and from one to the next.</summary>
    protected const float FirstDrop = .2f, NextDrop = .05f;

    /// <summary>Seconds from the last drop until all parcels have stopped turning.</summary>
    const float Settled = 1.4f;

    /// <summary>Seconds until all has been seen, after a tap and after the last drop: of a bell that makes a long show, and of others.</summary>
    const float AfterTap = 1, LongShow = 2.5f, ShortShow = 1.5f;

    /// <summary>Additional seconds for one parcel, and for many.</summary>
    const float ForOne = 2, ForMany = 3;

    const float Narrower = .9f;

    /// <summary>More stand in two rows, or in two columns on an upright screen.</summary>
    const int rowMax = 5;

    /// <summary>Seconds after the set-up: the first cord tells its worth; only gold is seen, until the first parcel opens.</summary>
    const float CordSeen = 2.35f, DarkFrom = 3.1f, DarkUntil = 4.85f;

    /// <summary>Ten and one more, from top to bottom.</summary>
    static readonly int[] elevenInRows = [4, 3, 4];

    /// <summary>Between parcels, and the middle of them, on a lying and on an upright screen.</summary>
    static readonly SlotItemSettingInfo H = new(new(150, 150), new(0, -5)), V = new(new(210, 140), new(0, 0));

    /// <summary>Where parcels hang: the first place is for a single one, the others for many. They lie below <see cref="Places"/>.</summary>
    public Transform?[] itemPositions = [];

    /// <inheritdoc cref="itemPositions"/>
    public Transform Places;

    public SceneObject slotItemPrefab;

    /// <summary>Heard when all parcels have stopped turning.</summary>
    public string soundEndAssetPath = "";
    public float soundEndVolume = 1;

    /// <summary>Heard while a golden cord is seen and its parcel still shut.</summary>
    public string breathSound = "";

    internal readonly List<QorSlotItem> slotItemList = [];

    /// <summary>Results in the server's order.</summary>
    internal List<ResultSlotItemData> m_ResultSlotItemDatas = [];

    /// <summary>Shows the results after the parcels.</summary>
    protected QorNewItemGet? reveal;

    /// <summary>A tap opens all parcels.</summary>
    internal bool NowRotationEffect;

    /// <summary>All results, and those that are revealed one by one.</summary>
    internal readonly List<QorItemGetInfo> shown = [], revealed = [];

    /// <summary>The parcels have not all been seen yet.</summary>
    bool WaitRotationEffect;

    /// <summary>The bell that is rung.</summary>
    protected abstract QorSlotInfo Bell { get; }

    /// <summary>The stage in whose space the parcels hang; null for the screen itself.</summary>
    protected virtual LoftStage? Stage => null;

    /// <summary>The player has seen enough of the turning.</summary>
    public void StopRotationEffect()
    {
        if (!NowRotationEffect)
            return;
        NowRotationEffect = false;
        StopRoutine(nameof(PlayEndSE));
        StopRoutine(nameof(WaitRotationEffectFinish));
        StopRoutine(nameof(LetGoldShine));
        Stage.Alive()?.Darken(0, .2f);
        foreach (var card in slotItemList)
            card.EndEffect();
        Play(soundEndAssetPath, soundEndVolume);
        StartRoutine(nameof(WaitRotationEffectFinish), WaitRotationEffectFinish(AfterTap));
    }

    /// <summary>The back key opens all parcels at once, and goes on with what is revealed after them.</summary>
    internal void HurryOn()
    {
        StopRotationEffect();
        reveal.Alive()?.TapMaskScreen();
        reveal.Alive()?.GoOn();
    }

    /// <summary>Parcels that already hang are to be seen on a turned screen, too.</summary>
    public void ChangeScreenRotationStretch()
    {
        if (slotItemList.Count > 0)
            FitPlaces();
    }

    /// <summary>Lays the places out for so many parcels.</summary>
    internal void SetSlotItemPosition(int size)
    {
        var isEleven = size > 10 && Run.IsEnableTenSlotPlusOne();
        for (var i = 0; i < size && i + 1 < itemPositions.Length; i++)
        {
            var (lying, upright) = isEleven ? PlaceOfEleven(i) : PlaceOf(i, size);
            if (itemPositions[i + 1].Alive()?.Object.Get<QorScreenRotationStretch>() is not { } place)
                continue;
            (place.positionH, place.positionV) = (lying, upright);
            place.Transform.LocalPosition = QorSceneManager.Instance.ScreenAcpect == SCREEN_ACPECT.VERTICAL ? upright : lying;
        }
    }

    /// <summary>Lets a parcel drop for each of <see cref="m_ResultSlotItemDatas"/>.</summary>
    protected void DropCards(bool onlyNew)
    {
        var count = m_ResultSlotItemDatas.Count;
        var layer = Object.Layer;
        if (Stage.Alive() is { } loft)
        {
            Places.SetParent(loft.Floor, keepWorld: false);
            layer = loft.Floor.Object.Layer;
        }
        FitPlaces();
        slotItemList.Clear();
        shown.Clear();
        revealed.Clear();
        var dropsAt = FirstDrop;
        for (var i = 0; i < count; i++)
        {
            var drawn = m_ResultSlotItemDatas[i];
            var thing = new QorItemGetInfo(drawn.ItemId, drawn.IsNew);
            shown.Add(thing);
            if (drawn.IsNew || !onlyNew)
                revealed.Add(thing);
            if (Instantiate(slotItemPrefab, itemPositions[count == 1 ? 0 : i + 1])!.At(0, 0).Get<QorSlotItem>() is not { } card)
                continue;
            card.Transform.LocalScale = new(count == 1 ? 1.5f : 1);
            if (card.parcel != null)
            {
                (card.parcel.stage, card.parcel.number) = (Stage, i);
                // Parcels are scaled to the loft's space, independently of their parent.
                if (Stage == null)
                    card.parcel.scraps = null;
            }
            card.Init(drawn.ItemId, dropsAt, drawn.IsNew, Bell.slotType, drawn.IsAdditional);
            card.Object.SetLayerTree(layer);
            slotItemList.Add(card);
            dropsAt += NextDrop;
        }

        (WaitRotationEffect, NowRotationEffect) = (true, true);
        StartRoutine(nameof(PlayEndSE), PlayEndSE(dropsAt + Settled));
        StartRoutine(nameof(WaitRotationEffectFinish), WaitRotationEffectFinish(
            dropsAt + (QorSlotItem.IsLongAnimation(Bell.slotType) ? LongShow : ShortShow) + (count == 1 ? ForOne : ForMany)));
        var gold = slotItemList.FindIndex(card => card.IsGolden);
        if (gold >= 0)
            StartRoutine(nameof(LetGoldShine), LetGoldShine(NextDrop * gold));
    }

    protected IEnumerator WaitForCards()
    {
        while (WaitRotationEffect)
            yield return null;
        NowRotationEffect = false;
    }

    /// <summary>The open parcels make room.</summary>
    protected void ReleaseCards()
    {
        foreach (var card in slotItemList)
            card.Release();
        slotItemList.Clear();
    }

    void FitPlaces()
    {
        // Gold that comes forward must not leave a narrow screen.
        if (Stage.Alive() != null)
            Places.LocalScale = new((QorSceneManager.IsUpright ? Narrower : 1) / LoftStage.Unit);
        SetSlotItemPosition(m_ResultSlotItemDatas.Count);
    }

    IEnumerator PlayEndSE(float time)
    {
        yield return Wait.Seconds(time);
        Play(soundEndAssetPath, soundEndVolume);
    }

    IEnumerator WaitRotationEffectFinish(float time)
    {
        yield return Wait.Seconds(time);
        WaitRotationEffect = false;
    }

    /// <summary>From the first golden cord until the parcels open, everything else steps back.</summary>
    IEnumerator LetGoldShine(float later)
    {
        yield return Wait.Seconds(CordSeen + later);
        Play(breathSound, 1);
        yield return Wait.Seconds(DarkFrom - CordSeen - later);
        Stage.Alive()?.Darken(.62f, .9f);
        yield return Wait.Seconds(DarkUntil - DarkFrom);
        Stage.Alive()?.Darken(0, .3f);
    }

    static void Play(string sound, float volume)
    {
        if (sound != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, volume, 1);
    }

    /// <summary>In one or two rows, and the same turned on its side.</summary>
    static (Vector3 Lying, Vector3 Upright) PlaceOf(int i, int size)
    {
        var first = size > rowMax ? (size + 1) / 2 : size;
        var isSecond = i >= first;
        var (number, count) = isSecond ? (i - first, size - first) : (i, first);
        var side = size <= rowMax ? 0 : isSecond ? -1 : 1;
        return (
            new(H.basePosition.x - H.interval.x / 2 * (count - 1) + H.interval.x * number, H.basePosition.y + H.interval.y / 2 * side, 0),
            new(V.basePosition.x - V.interval.x / 2 * side, V.basePosition.y + V.interval.y / 2 * (count - 1) - V.interval.y * number, 0));
    }

    static (Vector3 Lying, Vector3 Upright) PlaceOfEleven(int i)
    {
        var row = 0;
        for (; row < elevenInRows.Length - 1 && i >= elevenInRows[row]; row++)
            i -= elevenInRows[row];
        var x = H.basePosition.x + H.interval.x * i - H.interval.x / 2 * (elevenInRows[row] - 1);
        var y = H.basePosition.y - H.interval.y * row;
        return (new(x, y + H.interval.y * 3 / 4, 0), new(x, y + H.interval.y * 3 / 2, 0));
    }

    /// <summary>One result of a draw.</summary>
    /// <param name="IsNew">The player had none before.</param>
    /// <param name="IsAdditional">The additional item of ten draws.</param>
    internal sealed record ResultSlotItemData(bool IsNew, int ItemId, bool IsAdditional, int ItemNum = 0);

    /// <summary>Design units.</summary>
    internal readonly record struct SlotItemPoint(int x, int y);

    internal readonly record struct SlotItemSettingInfo(SlotItemPoint interval, SlotItemPoint basePosition);
}
