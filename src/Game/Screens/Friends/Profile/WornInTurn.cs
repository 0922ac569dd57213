namespace Vantoria.Game.Screens.Friends.Profile;

/// <summary>Shows the items of the player's active deck in turn.</summary>
public class WornInTurn : Component
{
    public WornThing Thing;
    public PageDots Dots;

    int[] worn = [];
    int turn;
    float passed;

    internal void Show()
    {
        int[] places =
        [
            User.GetWeaponItemId(), User.GetAcceItemId(), User.GetPrincessItemId(), User.GetPrincessAcceItemId(0), User.GetPrincessAcceItemId(1),
        ];
        (worn, passed) = (Array.FindAll(places, item => item > 0), 0);
        Show(0);
    }

    protected override void FrameStep()
    {
        if (worn.Length < 2 || (passed += Time.Frame) < Run.ParamChangeWaitTime)
            return;
        passed = 0;
        Show((turn + 1) % worn.Length);
    }

    void Show(int next)
    {
        turn = next;
        // Her second goods help nobody, whatever they do on the first hook.
        Thing.IsForShow = worn.ElementAtOrDefault(turn) == User.GetPrincessAcceItemId(1);
        Thing.Show(worn.ElementAtOrDefault(turn));
        Dots.Show(worn.Length, turn);
    }
}
