/*
 * Offers the bets as a row of buttons. Show fills them from the rates, and a tap gives the scene
 * the index of its button, then closes the window.
 */
namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>Asks in which steps the bet shall change.</summary>
public class QorCasinoWindowRate : RoomWindow
{
    public QorCasinoSlotScene Screen;
    public SceneObject[] Buttons = [];
    public Label[] labelRateNums = [];

    /// <summary>On the one that holds now.</summary>
    public SceneObject[] Marks = [];

    public void TapRateMedalButton(SceneObject button)
    {
        if (!CanTap)
            return;
        Screen.SetRate(Array.IndexOf(Buttons, button));
        Close();
    }

    internal void Show(int[] rates, int chosen)
    {
        if (!Open())
            return;
        // Buttons, marks and labels share the index of the rates: with 3 rates, buttons 0 to 2
        // show and later ones are hidden.
        for (var i = 0; i < Buttons.Length; i++)
        {
            Buttons[i].SetActive(i < rates.Length);
            Marks[i].SetActive(i == chosen);
            if (i < rates.Length)
                labelRateNums[i].Text = rates[i].ToString();
        }
    }
}
