namespace Vantoria.Game.Screens.Equipment;

/// <summary>Lists the sources of attack and hit points of the player, a pet or a companion.</summary>
public partial class QorStatusPopup : Component
{
    /// <summary>In place of a companion: the player, or the pet of the deck.</summary>
    public const int PLAYER_CHARACTER_ID = 0, SUPPORTER_CHARACTER_ID = -250;

    const float MaskTime = 0.2f, MaskAlpha = 0.75f;

    public Label lblTitle, lblSubTitle, lblAllAtk, lblAllHp;
    public RowList List;
    public QorMaskAnimation ma;
    public PositionTween tweenWindow;

    /// <summary>The deck that is explained; null for the one in use.</summary>
    internal QorDeckInfo? SelectDeckInfo;

    SceneObject? target;
    string function = "";

    List<StatusPart> parts = [];

    internal bool showing { get; private set; }

    /// <param name="_npcLvl">Level of a companion.</param>
    /// <param name="_weapon">Weapon that the companion would carry; 0 for the present one.</param>
    public void ShowWindow(int _characterId, int _npcLvl = 0, int _weapon = 0)
    {
        if (showing)
            return;
        showing = true;
        var deck = SelectDeckInfo ?? User.GetDeckInfo(Math.Max(Run.SelectDeck - 1, 0));
        var (atk, hp) = (0, 0);
        (lblTitle.Text, lblSubTitle.Text, parts) = _characterId switch
        {
            PLAYER_CHARACTER_ID => (User.CharaInfo!.charaName ?? "", "", User.PartsOfPlayer(deck, out atk, out hp)),
            SUPPORTER_CHARACTER_ID when deck.SupporterID <= 0 => ("", "", []),
            SUPPORTER_CHARACTER_ID => (Tables.GetItemNameFromID(deck.SupporterID), "", User.PartsOfPet(deck.SupporterID, out atk, out hp)),
            _ => (Tables.GetItemNameFromID(_characterId), Rules.GetJobCategoryText(_characterId),
                User.PartsOfMember(_characterId, _npcLvl, _weapon, out atk, out hp)),
        };
        (lblAllAtk.Text, lblAllHp.Text) = ($"{atk:N0}", $"{hp:N0}");
        List.Make = row => List.Take<QorStatusPopupListItem>().Show(parts[row]);
        List.Show(parts.Count, fromTop: true);
        ma.StartMask(MaskTime, MaskAlpha);
        tweenWindow.Play();
    }

    public void TapOkButton()
    {
        if (!showing || tweenWindow.Enabled)
            return;
        showing = false;
        ma.CloseMask(MaskTime);
        tweenWindow.Play(forward: false);
        if (function != "")
            target.Alive()?.Send(function);
    }

    /// <summary>False when it is not open.</summary>
    internal bool GoBack()
    {
        if (!showing)
            return false;
        if (!tweenWindow.Enabled)
            QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        TapOkButton();
        return true;
    }
}
