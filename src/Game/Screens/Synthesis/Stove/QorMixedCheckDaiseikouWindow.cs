/*
 * Asks for one effect of a great success and hands its number to the callback given to Ask. Ask
 * clears the earlier choice and fills the labels and result icons from the recipe; a tap on an
 * effect only changes SelectKoukaIndex, and TapOkButton passes it on. Cancelling closes without
 * calling back. Buttons, Frames and Effects share one order, in which index 0 belongs to effect 1.
 */
namespace Vantoria.Game.Screens.Synthesis.Stove;

/// <summary>Before a dish that can succeed in nine ways, the cook chooses for which of three effects he stirs.</summary>
public class QorMixedCheckDaiseikouWindow : SlidingDialog
{
    const int NothingChosenText = 2008522;

    static readonly Color missing = new(0.42f, 0.4f, 0.45f);

    /// <summary>Buttons in the order of the effects.</summary>
    public SceneObject[] Buttons = [];
    public Sprite[] Frames = [];
    public Label[] Effects = [];

    /// <summary>Three for each effect; missing items are dark.</summary>
    public IconPlace[] Results = [];

    Action<int>? chosen;
    QorMixedDaiseikouData[] effects = [];

    public enum SelectKouka
    {
        _NONE = 0,
        _01 = 1,
        _02 = 2,
        _03 = 3,
    }

    SelectKouka SelectKoukaIndex { get; set; }

    internal void Ask(QorMixedItemDataUnion recipe, Action<int> chosen)
    {
        if (!Open())
            return;
        (this.chosen, effects) = (chosen, recipe.daiseikouDataList.data);
        Choose(SelectKouka._NONE);
        for (var i = 0; i < effects.Length; i++)
        {
            Effects[i].Text = EffectText.With(Tables.GetText(effects[i].princessSubParamTextID),
                Tables.GetIntFromLabel("mst_princess_datas", effects[i].getFirstKoukaResultItem(), "sub_pow_param"));
            for (var n = 0; n < effects[i].rid2.Length; n++)
            {
                // All effects share one flat array: with three items each, item 1 of effect index
                // 2 lies at 2 * 3 + 1 = 7. This holds only while every rid2 has the same length.
                var place = Results[i * effects[i].rid2.Length + n];
                place.Show(effects[i].rid2[n]);
                if (!effects[i].haveItemChk(n))
                    place.Icon.Alive()?.SetColor(missing);
            }
        }
    }

    public void TapKoukaButton(SceneObject button)
    {
        // The first button gives 0 + 1 = _01. A button that is not in the array gives -1 + 1 =
        // _NONE, which clears the choice.
        var effect = (SelectKouka)(Array.IndexOf(Buttons, button) + 1);
        if (!CanTap || effect == SelectKoukaIndex)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        Choose(effect);
    }

    public void TapOkButton()
    {
        if (!CanTap)
            return;
        if (SelectKoukaIndex == SelectKouka._NONE)
        {
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), NothingChosenText, null);
            return;
        }
        // Closes first, because the callback goes on to open the question whether to cook.
        Close();
        chosen?.Invoke((int)SelectKoukaIndex);
    }

    public void TapCancelButton()
    {
        if (CanTap)
            Close();
    }

    void Choose(SelectKouka effect)
    {
        SelectKoukaIndex = effect;
        // _NONE is 0 and i + 1 starts at 1, so no frame is lit then.
        for (var i = 0; i < Frames.Length; i++)
            Frames[i].Enabled = i + 1 == (int)effect;
    }
}
