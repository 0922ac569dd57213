namespace Vantoria.Game.Battle.Results;

/// <summary>A stack of things that the player takes one by one, by holding its button.</summary>
public abstract class QorResultController : Component
{
    /// <summary>World y at which a thing lies above the screen.</summary>
    protected const float ScreenTop = 1;

    /// <summary>Place of the first thing, and the way to the next.</summary>
    public float base_point_x, base_point_y = -122, base_point_z = 8, between_length = 60;

    /// <summary>Things that are really there; others wait as numbers.</summary>
    public int iconStackNum = 6;

    public Label? remainCountLabel;

    /// <summary>A colour code before the number.</summary>
    public string remainCountTextExp = "";

    /// <summary>Held to take things, as long as there are any.</summary>
    public ImageButton? holdButton;

    public Label? btnLabel;
    public Tweener? btnTweener;

    /// <summary>Heard in turn as things arrive, like the notes of a tune.</summary>
    public string[] arrivalSounds = [];

    /// <summary>Seconds between two things in a chain, before a chain begins, and at least.</summary>
    public float getDelayTime = 0.3f, startChainTime = 1, nextDelayTime = 0.1f;

    internal bool isPressed, isStartChain, isAll, isEnablePressBtn = true;
    internal float getTimer;

    int arrivals;

    /// <summary>Set from the first time on that the page has asked for everything.</summary>
    internal GetAllMessage? getAllMessage;

    /// <summary>Factor by which tickets have multiplied the battle's drops.</summary>
    internal static int IncreaseRate => QorDynamicStatusManager.Instance.BattleData.dropIncreaseData is { } increase && increase.isUse()
        ? increase.GetUseTicketData()!.rate : 1;

    /// <summary>A flight has arrived.</summary>
    public virtual void effectHit(ST_BATTLE_RESULT_EFFECT_HIT_DATA data) { }

    void onEnabePress() => isEnablePressBtn = true;

    protected Vector3 PlaceOf(int slot) => new(base_point_x, base_point_y + between_length * (slot + 0.5f), base_point_z);

    /// <summary>Puts a new thing on top of the stack.</summary>
    protected T? Stack<T>(SceneObject? template, Queue<T> queue) where T : StackedIcon
    {
        if (Instantiate(template, Transform) is not { } made || made.Get<T>() is not { } icon)
            return null;
        made.Transform.LocalPosition = PlaceOf(queue.Count);
        queue.Enqueue(icon);
        return icon;
    }

    /// <summary>The stack sinks by one.</summary>
    protected void MoveUp<T>(Queue<T> queue) where T : StackedIcon
    {
        var slot = 0;
        foreach (var icon in queue)
            icon.startMove(PlaceOf(slot++), (isStartChain ? getDelayTime : startChainTime) / 2);
    }

    protected void ShowRemaining(int count)
    {
        remainCountLabel.Alive()?.Text = remainCountTextExp == "" ? count.ToString() : $"{remainCountTextExp}{count}[-]";
        holdButton.Alive()?.IsEnabled = count > 0;
    }

    protected void PlayArrival()
    {
        if (arrivalSounds.Length > 0)
            BattleMenus.PlaySe(arrivalSounds[arrivals++ % arrivalSounds.Length]);
    }

    protected void Press()
    {
        (isEnablePressBtn, isPressed, isStartChain, getTimer) = (false, true, false, 0);
        CallLater(nameof(onEnabePress), startChainTime);
    }
}
