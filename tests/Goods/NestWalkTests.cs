/*
 * Feeds a snail in the equipment screen and lets it evolve into the castle snail. Feed and Evolve
 * need the page of the snail, which Open brings up, and an evolution is accepted only after Feed
 * has raised it to level 40. The tests cover a lost connection, a visit on a stage's
 * recommendation, refused meals, and a food that runs out. The loft field is shared by the helpers
 * and must be set again after each restart or new opening.
 */
using SCENE_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.SCENE_TYPE;

namespace Vantoria.Goods.Tests;

/// <summary>A pet is fed until it is grown, and becomes another one.</summary>
public sealed class NestWalkTests : IDisposable
{
    const int Snail = 2500001, CastleSnail = 2600011;

    readonly WalkedGame game = new(hasDemo: true);
    QorItemEquipUpgrade loft = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_snail_eats_until_it_is_grown_and_gets_a_castle(bool arrives)
    {
        OpenLoft();
        Open(Snail);
        // The pet is too young for other buttons.
        game.Touch("TapEvolutionButton");
        game.Until(() => loft.SceneType == SCENE_TYPE.PET_EVOLITION);
        // The snail has not been fed yet, so this attempt must end in a popup and leave it as it
        // is.
        Evolve();
        Assert.True(QorPopUpManager.Instance.CheckDrawPopUp());
        game.Touch("TapOK");
        game.Until(() => !loft.IsBusy);
        loft.inputBackButtonEvent();
        game.Until(() => loft.SceneType == SCENE_TYPE.PET);
        game.Run.Seconds(1);

        Feed();
        game.Touch("TapEvolutionButton");
        game.Until(() => loft.SceneType == SCENE_TYPE.PET_EVOLITION);
        Assert.Empty(game.Run.Errors);
        // Only the evolution is cut, after the feeding has gone through without errors.
        game.Cut("evolutionSupporter", arrives);
        Evolve();
        game.Touch("TapYes");
        // The second yes answers the lost connection; the uncut evolution in the next test needs
        // just one.
        game.Touch("TapYes");
        game.Until(() => Player.GetItemNumInfo(CastleSnail) == 2);
        ShowEvolved();
        game.Touch("TapEquipButton");
        game.Until(() => loft.SceneType == SCENE_TYPE.STATUS);

        game.Restart();
        OpenLoft();
        // The new pet was equipped before the restart, so the deck must name it, and the level of
        // 40 has to be kept as well.
        Assert.Equal((0, 2, 40, CastleSnail),
            (Player.GetItemNumInfo(Snail), Player.GetItemNumInfo(CastleSnail), Player.GetItemLevel(CastleSnail), loft.SelectDeckInfo.SupporterID));
    }

    [Fact]
    public void Whoever_was_sent_for_a_snail_that_becomes_another_pet_comes_back_to_the_stage()
    {
        OpenLoft();
        Open(Snail);
        Feed();
        // Nothing in the loop assigns the field. It ends because a screen that has been closed
        // compares equal to null.
        while (loft != null)
        {
            loft.inputBackButtonEvent();
            game.Run.Seconds(1);
        }
        var run = QorDynamicStatusManager.Instance;
        // The recommendation has to be in place before the loft opens, which then goes straight to
        // the pets.
        run.IsEquipRecommend = true;
        run.EquipRecommendItemList = [new() { ItemID = Snail, IsSupporter = true, Enableflg = true, Advflg = true }];
        loft = game.OpenRoom<QorItemEquipUpgrade>("EquipUpGrade");
        game.Until(() => loft.SceneType == SCENE_TYPE.PET);
        Open(Snail);
        game.Touch("TapEvolutionButton");
        game.Until(() => loft.SceneType == SCENE_TYPE.PET_EVOLITION);
        Evolve();
        game.Touch("TapYes");
        game.Until(() => Objects.First<QorNewItemGet>() != null);
        // The room doesn't flash up between the show and the news.
        Assert.True(Objects.First<QorNewItemGet>()!.MaskSprite.Alpha > .9f);
        ShowEvolved();
        game.Touch("TapCancelButton");
        // Declining the new pet closes the whole loft, though the snail that was recommended no
        // longer exists.
        game.Until(() => loft == null);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void Neither_an_empty_bowl_nor_an_empty_purse_feeds_a_snail()
    {
        OpenLoft();
        Open(Snail);
        game.Touch("TapUpGradeButton");
        game.Until(() => loft.SceneType == SCENE_TYPE.PET_UPGRADE);
        game.Run.Seconds(1);
        var (bowl, level) = (loft.PetUpGrade!, Player.GetItemLevel(Snail));
        // Nothing has been put into the bowl yet.
        Refused();
        var feast = bowl.Choice.Ready.Items.Find(food => food.itemId == 2510003)!;
        bowl.Choice.Use(feast.itemId, bowl.Choice.MostOf(feast));
        // The bowl is full now and the purse one coin short, so only the money can be the reason
        // for the second refusal.
        Player.Gold = bowl.Choice.Price - 1;
        Refused();
        Assert.Equal((level, SCENE_TYPE.PET_UPGRADE), (Player.GetItemLevel(Snail), loft.SceneType));
        Assert.Empty(game.Run.Errors);

        void Refused()
        {
            game.Touch("TapUpGradeButton");
            game.Run.Seconds(1);
            Assert.True(QorPopUpManager.Instance.CheckDrawPopUp());
            game.Touch("TapOK");
            game.Until(() => !QorPopUpManager.Instance.CheckDrawPopUp());
        }
    }

    [Fact]
    public void The_last_piece_of_a_food_leaves_the_shelf_though_the_snail_does_not_grow()
    {
        OpenLoft();
        Open(Snail);
        game.Touch("TapUpGradeButton");
        game.Until(() => loft.SceneType == SCENE_TYPE.PET_UPGRADE);
        game.Run.Seconds(1);
        var (bowl, level) = (loft.PetUpGrade!, Player.GetItemLevel(Snail));
        // Looks for a food of which one piece is left and which is worth less than the snail
        // lacks. With 100 needed and 40 had, a piece worth 50 fits and one worth 60 does not, as
        // it would bring the next level.
        var few = bowl.Choice.Ready.Items.Find(food => bowl.Choice.FreeOf(food) == 1
            && bowl.Choice.WorthOf(food.itemId) < bowl.Choice.Needed - bowl.Choice.Had)!;
        bowl.Choice.Use(few.itemId, 1);
        game.Touch("TapUpGradeButton");
        game.Touch("TapOkButton");
        game.Touch("TapYes");
        game.Until(() => !loft.IsBusy && !bowl.Meal.IsEating);
        game.Run.Seconds(3);
        // The level stays, the bowl is empty, and the food is gone from the list, which must be
        // refreshed without a new level.
        Assert.Equal((level, 0, false),
            (Player.GetItemLevel(Snail), bowl.Choice.UseMaterialList.Count, bowl.Choice.Ready.Items.Exists(food => food.itemId == few.itemId)));
        Assert.Empty(game.Run.Errors);
    }

    /// <summary>Until it is grown.</summary>
    void Feed()
    {
        game.Touch("TapUpGradeButton");
        game.Until(() => loft.SceneType == SCENE_TYPE.PET_UPGRADE);
        game.Run.Seconds(1);
        var bowl = loft.PetUpGrade!;
        var feast = bowl.Choice.Ready.Items.Find(food => food.itemId == 2510003)!;
        // The most of this one food must be enough for level 40, which is checked before the meal.
        bowl.Choice.Use(feast.itemId, bowl.Choice.MostOf(feast));
        // Price and remainder are noted while the bowl is still full: with 30 pieces owned and 12
        // used, 18 must be left.
        var (gold, price, left) = (Player.Gold, bowl.Choice.Price, feast.itemNum - bowl.Choice.UsedOf(feast.itemId));
        Assert.Equal((40, true), (bowl.Choice.Grown.Level, price > 0));
        game.Touch("TapUpGradeButton");
        game.Touch("TapOkButton");
        // Waits for the player's data, which may change while the meal is still being shown.
        game.Until(() => Player.GetItemLevel(Snail) == 40);
        Assert.Equal((gold - price, left), (Player.Gold, Player.GetItemNumInfo(feast.itemId)));
        // Meal and celebration go by, and the snail is not taken along.
        game.Until(() =>
        {
            loft.inputBackButtonEvent();
            return loft.SceneType == SCENE_TYPE.PET;
        });
        game.Run.Seconds(1);
    }

    void Evolve()
    {
        game.Run.Seconds(1);
        // Calls the button of the first entry directly. The second of waiting before it gives the
        // list time to fill.
        loft.PetEvelution!.List.Shown.Values.Cast<QorPetEvolutionMenu>().First().TapEvolutionButton();
        game.Run.Seconds(1);
    }

    /// <summary>Goes on until the player is asked whether the new pet shall ride along.</summary>
    void ShowEvolved()
    {
        // The question must come up at some point, since the loop has no other end.
        while (!loft.EquipCheck.DrawItemEquipCheckDialog)
        {
            loft.inputBackButtonEvent();
            game.Run.Seconds(1);
        }
    }

    /// <summary>
    /// Selects the pet in the dialog directly, so it need not be visible in the list.
    /// </summary>
    void Open(int pet)
    {
        loft.TapChangePetButton();
        game.Run.Seconds(1);
        loft.PetChange!.ConfirmationDialog.SetSelectItem(pet);
        game.Run.Seconds(1);
    }

    void OpenLoft()
    {
        game.EnterRichMap();
        loft = game.OpenRoom<QorItemEquipUpgrade>("EquipUpGrade");
    }
}
