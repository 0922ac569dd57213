using System.Collections;

namespace Vantoria.Game.Ui.Frame;

/// <summary>A hall with doors to other rooms. The player comes back to it out of each of them.</summary>
public abstract class HallScreen : RoomScreen
{
    public QorBackButton BackButtonScr;

    /// <summary>The opened room; the hall is blocked until it is left.</summary>
    RoomScreen? room;

    protected abstract int Title { get; }

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        base.ChangeScreenRotation(acpect);
        room.Alive()?.ChangeScreenRotation(acpect);
    }

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        BackButtonScr.SetTitleLabel(Title);
        yield break;
    }

    /// <param name="from">Level of the player from which on the door is open.</param>
    protected void Visit(Template door, int from = 0)
    {
        const int tooLow = 20000039;
        if (IsBusy)
            return;
        if (User.GetLevel() < from)
            Say(tooLow, $"{from}");
        else
            StartRoutine(GoThrough(door));
    }

    /// <summary>Returns to the hall after the room was left; called while the screen is dark.</summary>
    internal void Return()
    {
        Destroy(room.Alive()?.Object);
        room = null;
        WindowBase!.Object.SetActive(true);
        // The device may have been turned meanwhile.
        ChangeScreenRotation(QorSceneManager.Instance.ScreenAcpect);
        SceneInit();
    }

    IEnumerator GoThrough(Template door)
    {
        SceneMove = true;
        Entrance.Alive()?.Close();
        yield return GoDark();
        WindowBase!.Object.SetActive(false);
        var made = Instantiate(door, Transform)!;
        QorSceneManager.Instance.GiveCamera(made);
        room = made.Get<RoomScreen>()!;
        room.Hall = this;
        room.SceneInit();
    }
}
