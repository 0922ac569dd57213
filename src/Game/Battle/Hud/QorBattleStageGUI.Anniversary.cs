using System.Collections;

namespace Vantoria.Game.Battle.Hud;

// The gauge of the anniversary: a row of presents, of which each defeated enemy opens one. The enemies' hit points don't change it.
public partial class QorBattleStageGUI
{
    const int anniv17PresenBoxCount = 6;

    /// <summary>Seconds between two things that fly out of a present.</summary>
    const float BurstStep = 0.05f;

    /// <summary>The whole gauge; it begins at the left end.</summary>
    public SceneObject? anniv17Object;

    /// <summary>The presents from left to right, with the tweens that shake them before they open.</summary>
    public Tweener[] anniv17PresentBox = [];

    /// <summary>Between the presents' parts of the gauge.</summary>
    public Transform[] anniv17Partitions = [];

    /// <summary>Covered at the right end.</summary>
    public float anniv17Covered;

    /// <summary>Template of one icon that flies out.</summary>
    public SceneObject? anniv17SpriteTemplate;

    /// <summary>Drops of the present that is opening, then of those that wait for it.</summary>
    readonly Queue<List<QorDropItem>> anniv17NotOpenDropItemList = [];

    /// <summary>A present is opening.</summary>
    [Passing]
    internal bool IsFinishDisplayAnniv17Box;

    static QorBattleData2 Record => QorDynamicStatusManager.Instance.BattleData;

    /// <summary>The drops of a defeated enemy open the next present once the earlier ones are open.</summary>
    public void AddGaugeAnniv17(List<QorDropItem> dropItems)
    {
        if (!IsAnnivStage)
            return;
        foreach (var item in dropItems)
            item.IsInPresent = true;
        anniv17NotOpenDropItemList.Enqueue(dropItems);
        if (IsFinishDisplayAnniv17Box)
        {
            Record.Anniv17GaugeOpenIndexNotYet++;
            return;
        }
        IsFinishDisplayAnniv17Box = true;
        StartRoutine(nameof(DisplayGetBoxAnniv17Routine), DisplayGetBoxAnniv17Routine());
    }

    /// <summary>Filled share of the gauge.</summary>
    float GetNowHpAnniv17() => Record.Anniv17GaugeOpenIndex / (float)anniv17PresenBoxCount;

    /// <summary>What they are is known only after they have been dropped, a moment after their enemy has fallen.</summary>
    static DropItemType[] TypesOf(List<QorDropItem> drops) =>
        [.. from item in drops where !item.IsStolen && item.Type is not DropItemType.Coin and >= DropItemType.ExpWeapon and <= DropItemType.AncientBoxEgg02
            select item.Type];

    IEnumerator DisplayGetBoxAnniv17Routine()
    {
        while (true)
        {
            Record.Anniv17GaugeOpenIndex = Math.Min(Record.Anniv17GaugeOpenIndex + 1, anniv17PresenBoxCount);
            SetHp(GetNowHpAnniv17(), QorBattleHpAnimation.AnimeType.EaseOut, true);
            yield return DisplayGetBoxAnniv17(Record.Anniv17GaugeOpenIndex - 1);
            if (Record.Anniv17GaugeOpenIndexNotYet == 0)
                break;
            Record.Anniv17GaugeOpenIndexNotYet--;
        }
        IsFinishDisplayAnniv17Box = false;
    }

    IEnumerator DisplayGetBoxAnniv17(int place)
    {
        // The gauge gets there first.
        yield return Wait.Seconds(0.75f);
        var box = anniv17PresentBox.ElementAtOrDefault(place);
        box.Alive()?.Restart();
        yield return Wait.Seconds(0.5f);
        var from = box != null ? box.Transform.LocalPosition : default;
        var types = TypesOf(anniv17NotOpenDropItemList.Peek());
        foreach (var type in types)
        {
            if (Instantiate(anniv17SpriteTemplate, anniv17Object.Alive()?.Transform)?.Get<FlyingPrize>() is { } prize)
                prize.FlyFrom(from, type);
            yield return Wait.Seconds(BurstStep);
        }
        box.Alive()?.Object.SetActive(false);
        yield return Wait.Seconds(0.5f);
        anniv17NotOpenDropItemList.Dequeue();
        foreach (var type in types)
            AddBox(type);
    }

    /// <summary>Restores the gauge from the record, for resumed battles.</summary>
    void ShowPresents()
    {
        anniv17Object.Alive()?.SetActive(IsAnnivStage);
        anniv17NotOpenDropItemList.Clear();
        IsFinishDisplayAnniv17Box = false;
        if (!IsAnnivStage)
            return;
        // What waited when the game ended is awarded by now.
        var gone = Math.Min(Record.Anniv17GaugeOpenIndex + Record.Anniv17GaugeOpenIndexNotYet, anniv17PresenBoxCount);
        (Record.Anniv17GaugeOpenIndex, Record.Anniv17GaugeOpenIndexNotYet) = (gone, 0);
        for (var i = 0; i < anniv17PresentBox.Length; i++)
        {
            anniv17PresentBox[i].Reset();
            anniv17PresentBox[i].Object.SetActive(i >= gone);
        }
        SetHp(GetNowHpAnniv17(), QorBattleHpAnimation.AnimeType.None, true);
    }

    /// <summary>New presents for the next wave.</summary>
    void RefillPresents()
    {
        if (!IsAnnivStage)
            return;
        // Presents that are still closed or just opening at the end of a wave are awarded, too, and none of the new ones opens for them.
        StopRoutine(nameof(DisplayGetBoxAnniv17Routine));
        foreach (var type in anniv17NotOpenDropItemList.SelectMany(TypesOf))
            AddBox(type);
        (Record.Anniv17GaugeOpenIndex, Record.Anniv17GaugeOpenIndexNotYet) = (0, 0);
        ShowPresents();
    }

    void PlacePresents(float width)
    {
        if (anniv17Object == null)
            return;
        anniv17Object.Transform.LocalPosition = anniv17Object.Transform.LocalPosition with { X = -width };
        width -= anniv17Covered;
        hpGUI.Alive()?.anniv17HpAnimation.Alive()?.SetHpWidthAnniv17Gauge(width, false);
        var part = width / anniv17PresenBoxCount;
        for (var i = 0; i < anniv17PresentBox.Length; i++)
            MoveTo(anniv17PresentBox[i].Alive()?.Transform, (i + 0.5f) * part);
        for (var i = 0; i < anniv17Partitions.Length; i++)
            MoveTo(anniv17Partitions[i], (i + 1) * part);

        static void MoveTo(Transform? part, float x)
        {
            if (part != null)
                part.LocalPosition = part.LocalPosition with { X = x };
        }
    }
}
