/*
 * Breaks one named request and checks what is left on the device and on the server. Cut is told
 * whether the request still arrives, so a lost request and a lost answer are both played; then the
 * player sends again with TapYes or gives up with TapNo. Cut has to be called before the tap that
 * sends the request. The outcome is mostly read from the names in the login list, where slot 0 is
 * the first record. BeginAnew then shows that a freed place holds nothing of its former owner.
 */
using OTHER_TYPE = Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;

namespace Vantoria.Mishaps.Tests;

/// <summary>The connection breaks where a player could end with two records, or with none.</summary>
public sealed class CutConnectionTests : IDisposable
{
    readonly WalkedGame game = new();

    /// <summary>
    /// Looked up at each use, so that no player from before a Restart is kept.
    /// </summary>
    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// After TapYes there must be a player either way, even when the server hears the same request
    /// twice. After TapNo the list shows the name only if the request had arrived.
    /// </summary>
    [Theory]
    [InlineData(false, "TapYes")]
    [InlineData(true, "TapYes")]
    [InlineData(false, "TapNo")]
    [InlineData(true, "TapNo")]
    public void A_new_player_is_made_once(bool arrives, string answer)
    {
        game.EnterLogin();
        game.Tap("Button1");
        game.Run.Seconds(1);
        Objects.First<QorLoginScene>()!.NameInput!.Text = "Lumi";
        game.Cut("regist", arrives);
        game.Tap("Begin");
        game.Touch(answer);
        if (answer == "TapNo")
        {
            game.EnterLogin();
            Assert.Equal(arrives ? "Lumi" : "", Objects.First<QorLoginScene>()!.SLotName[0].Text);
            return;
        }
        game.Until(() => WalkedGame.Shown is QorStageSelectManager);
        Assert.Equal("Lumi", Player.getUserName());
    }

    [Theory]
    [InlineData(false, "TapYes")]
    [InlineData(true, "TapYes")]
    [InlineData(true, "TapNo")]
    public void A_record_that_moves_is_in_one_place(bool arrives, string answer)
    {
        game.EnterFirstMap();
        var isShown = false;
        // The codes are read only after the callback, since the view has to be answered first.
        // They are kept in locals because the restart below comes before they are typed in.
        QorNetWorkVariable.Instance.TakeoverView(_ => isShown = true);
        game.Until(() => isShown);
        var (name, friend, pass) = (Player.getUserName(), QorGenericFunction.Instance.ShuffleFriendCode($"{Player.GetFriendCode()}"),
            Player.GetFriendPassCode());
        // A mark in the first slot that the next player there must not inherit; the last line
        // expects 0.
        SlotMark.DressLesson.Value = 1;
        game.Restart();

        game.EnterLogin();
        game.Tap("Takeover");
        game.Run.Seconds(1);
        game.Tap("Slot2");
        game.Run.Seconds(1);
        var fields = Objects.First<QorTakeoverLogin>()!.fields;
        (fields.inputLabelFriendCode.Text, fields.inputLabelFriendPassCode.Text) = (friend, pass);
        game.Touch("TapTakeover2");
        game.Cut("Takeover_Run", arrives);
        game.Touch("TapYes");
        game.Touch(answer);
        game.EnterLogin();
        // After TapYes the name has moved from the first slot to the second. After TapNo it is
        // still in the first alone, even though the request had arrived, so that place isn't free
        // for a new player.
        Assert.Equal(answer == "TapYes" ? ["", name] : [name, ""], Objects.First<QorLoginScene>()!.SLotName.Take(2).Select(slot => slot.Text));
        if (answer == "TapNo")
            return;
        BeginAnew("Lumi");
        Assert.Equal(("Lumi", 0), (Player.getUserName(), SlotMark.DressLesson.Value));
    }

    /// <summary>
    /// The code typed in is the player's own, in the shuffled form that the field takes. The
    /// refusal is looked up by its number, so that its wording may change.
    /// </summary>
    [Fact]
    public void A_record_is_not_taken_over_into_itself()
    {
        EnterPage(OTHER_TYPE.OT_TAKEOVER);
        var fields = Objects.First<QorOtherTakeoverScene>()!.fields;
        (fields.inputLabelFriendCode.Text, fields.inputLabelFriendPassCode.Text) =
            (QorGenericFunction.Instance.ShuffleFriendCode($"{Player.GetFriendCode()}"), "abcd1234");
        game.Touch("TapTakeover");
        Assert.Contains(QorDataTableManager.Instance.GetText(20000015), Eyes.Texts());
    }

    /// <summary>
    /// The name survives in just one of the four cases: the request was lost and the player gave
    /// up. If it arrived and the player gave up, DataResetFlg must be set for the slot.
    /// </summary>
    [Theory]
    [InlineData(false, "TapYes")]
    [InlineData(true, "TapYes")]
    [InlineData(false, "TapNo")]
    [InlineData(true, "TapNo")]
    public void A_deleted_record_is_gone_and_its_place_can_be_used(bool arrives, string answer)
    {
        EnterPage(OTHER_TYPE.OT_DATA_DELETE);
        var name = Player.getUserName();
        game.Touch("TapCharacterButton");
        game.Touch("TapOkButton");
        game.Run.Seconds(1);
        // The box is ticked by sending it the click directly, before TapYes confirms the dialog.
        Objects.First<QorDialogDeleteCheck>()!.deleteCheckbox.Object.Send("OnClick");
        game.Cut("user_reset", arrives);
        game.Touch("TapYes");
        game.Touch(answer);
        if (answer == "TapYes")
            game.Touch("TapOK");
        game.EnterLogin();
        var login = Objects.First<QorLoginScene>()!;
        Assert.Equal(answer == "TapNo" && !arrives ? name : "", login.SLotName[0].Text);
        // The device still has data of a player whose deletion it didn't learn about.
        Assert.Equal(answer == "TapNo" && arrives, login.DataResetFlg[0]);
    }

    [Fact]
    public void A_record_is_deleted_in_the_list_only_after_a_yes_and_its_place_is_as_new()
    {
        game.EnterFirstMap();
        var name = Player.getUserName();
        // Deck name and mark are set so that there is something on the device to be cleared with
        // the record. The new player at the end must find neither.
        Player.SetDeckNamePlayerPrefs(0, "Old crew");
        SlotMark.DressLesson.Value = 1;
        game.Restart();
        game.EnterLogin();
        var login = Objects.First<QorLoginScene>()!;
        game.Tap("Delete1");
        game.Touch("TapNo");
        game.Run.Seconds(1);
        Assert.Equal((name, true), (login.SLotName[0].Text, login.DeleteButtons[0].Active));

        game.Tap("Delete1");
        game.Run.Seconds(1);
        Objects.First<QorDialogDeleteCheck>()!.deleteCheckbox.Object.Send("OnClick");
        game.Touch("TapYes");
        game.Touch("TapOK");
        // The list is the same one that was open before, so the slot is expected to empty itself
        // without a new login.
        game.Until(() => login.SLotName[0].Text == "");
        Assert.False(login.DeleteButtons[0].Active);
        BeginAnew("Lumi");
        Assert.Equal(("Lumi", false, 0), (Player.getUserName(), Player.HasDeckName(0), SlotMark.DressLesson.Value));
    }

    /// <summary>
    /// Sending again leads to one message in both cases. Giving up leads to 20000160 if the request
    /// was lost and to 20000161 if it had arrived.
    /// </summary>
    [Theory]
    [InlineData(false, "TapYes", 20000153)]
    [InlineData(true, "TapYes", 20000153)]
    [InlineData(false, "TapNo", 20000160)]
    [InlineData(true, "TapNo", 20000161)]
    public void Who_deletes_all_records_hears_what_has_become_of_them(bool arrives, string answer, int told)
    {
        game.EnterFirstMap();
        game.Restart();
        game.Until(() => WalkedGame.Shown is QorTitleScene);
        game.Run.Seconds(2);
        game.Touch("TapOpenMenuButton");
        game.Touch("TapUserDeleteButton");
        game.Touch("TapYes");
        game.Touch("TapWarningOkButton");
        game.Run.Seconds(1);
        Objects.First<QorDialogDeleteCheck>()!.deleteCheckbox.Object.Send("OnClick");
        game.Cut("user_reset_title", arrives);
        game.Touch("TapYes");
        game.Touch(answer);
        // Only the beginning is compared, since the window may say more after these words.
        game.Until(() => Eyes.Texts().Any(text => text.StartsWith(QorDataTableManager.Instance.GetText(told))));
        game.Touch("TapOK");
        game.EnterLogin();
        Assert.Equal(arrives || answer == "TapYes", Objects.First<QorLoginScene>()!.SLotName[0].Text == "");
    }

    /// <summary>
    /// The request arrives in both cases, so the server has the new name. After TapNo the device
    /// missed the answer, and the login list must show \"Mira\" all the same.
    /// </summary>
    [Theory]
    [InlineData("TapYes")]
    [InlineData("TapNo")]
    public void A_changed_name_stays(string answer)
    {
        EnterPage(OTHER_TYPE.OT_PROFILE);
        // A setting unlike the name: it must outlast the change, the restart and the login.
        QorOptionSettings.Instance.SetOptionBGMVOL(27);
        game.Touch("TapNameChangeButton");
        game.Run.Seconds(1);
        Objects.First<QorProfileNameChange>()!.NameInput.Text = "Mira";
        game.Cut("change_user_name", arrives: true);
        game.Touch("TapNameChangeOK");
        game.Touch(answer);
        if (answer == "TapYes")
        {
            game.Until(() => Player.getUserName() == "Mira");
            game.Restart();
        }
        game.EnterLogin();
        Assert.Equal("Mira", Objects.First<QorLoginScene>()!.SLotName[0].Text);
        Assert.Equal(27, QorOptionSettings.Instance.GetOptionBGMVOL());
    }

    /// <summary>A new player in the first record.</summary>
    void BeginAnew(string name)
    {
        // The first slot has to be empty here, or the button wouldn't lead to the input of a name.
        game.Tap("Button1");
        game.Until(() => Objects.First<QorLoginScene>()!.isNameInput);
        game.Run.Seconds(1);
        Objects.First<QorLoginScene>()!.NameInput!.Text = name;
        game.Tap("Begin");
        game.Until(() => WalkedGame.Shown is QorStageSelectManager);
    }

    /// <summary>
    /// Goes from the top of the menu straight to the page, without touching the buttons between.
    /// </summary>
    void EnterPage(OTHER_TYPE page)
    {
        game.OpenOtherMenu().Forward(OTHER_TYPE.OT_TOP, page);
        game.Run.Seconds(1);
    }
}
