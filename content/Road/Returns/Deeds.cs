using Vantoria.Engine.Ui;
using Vantoria.Game.Screens.Draws.Scene;
using Vantoria.Game.Screens.Friends.Finding;
using Vantoria.Game.Screens.Friends.List;
using Vantoria.Game.Screens.Shop;
using Vantoria.Server.Players;
using ITEM_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.ITEM_TYPE;
using LOFT_PAGE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.SCENE_TYPE;
using TRAINING_PAGE = Vantoria.Game.Screens.Party.Members.QorNPCUpgradeEquipScene.SCENE_TYPE;

namespace Vantoria.Content.Road.Returns;

internal sealed partial class Evening
{
    const int PatientBell = 7, Snail = 2500001, Feast = 2510003, Quay = 2520001, Chips = 1000001, Stranger = 100000003;

    /// <summary>One for each thing that a player can change behind the menu.</summary>
    public static readonly Deed[] Deeds =
    [
        new("ring", "SlotRun", SCENE.SLOT, evening =>
        {
            evening.LeafTo(QorSlotTypes.PremiumSlot);
            evening.Touch("Tap10RunButton");
            evening.Touch("TapSlotOK");
        }) { Look = evening => evening.LeafTo(QorSlotTypes.PremiumSlot) },
        new("roll", "SlotRedrawRun", SCENE.SLOT, evening => evening.Roll()) { Before = () => Run.EventSlotMainFrameIndex = PatientBell },
        new("keep", "SlotRedrawDecide", SCENE.SLOT, evening =>
        {
            evening.Roll();
            TakeRoll(evening);
        }) { Before = () => Run.EventSlotMainFrameIndex = PatientBell, Again = TakeRoll },
        new("cook", "mixed", SCENE.MIXED, evening =>
        {
            const int beans = 1010005;
            var kitchen = (QorMixedScene)Room;
            while (kitchen.Pages.Front!.Shown.Values.All(card => card.Recipe != beans))
            {
                evening.Touch("TapArrowR");
                evening.Until(() => !kitchen.Pages.IsMoving && kitchen.Pages.Front is { Shown.Count: > 0 });
            }
            kitchen.Pages.Tapped!(beans);
            evening.Wait(1);
            evening.Touch("TapMixedItemButton");
            evening.Touch("TapOK");
        }),
        new("sell", "sellitem", SCENE.ITEMSELL, evening =>
        {
            evening.Touch("TapRankButton");
            evening.Touch("TapSell");
            evening.Touch("TapSellButton");
        }),

        new("improve", "refiningitem", SCENE.EQUIP, evening =>
        {
            var thing = User.InventoryInfoDict.Values.First(owned => owned is { itemMaster: 1, itemLevel: 3 } && User.GetItemRank(owned.itemId) > 2
                && User.GetItemCategory(owned.itemId) == (int)ItemCategory.ACCSE).itemId;
            ShowAccessories(evening);
            Loft.EquipChange!.ItemConfirmationDialog.SetSelectItem(thing);
            evening.Touch("TapUpGradeButton");
            evening.Reach(LOFT_PAGE.UPGRADE);
            evening.Touch("TapRandomSelectionButton");
            evening.Touch("TapUpGradeButton");
            evening.Touch("TapOkButton");
        }) { Look = ShowAccessories },
        new("hammer", "blacksmith", SCENE.EQUIP, evening =>
        {
            ShowAccessories(evening);
            evening.Touch("TapHammerSelectButton");
            evening.ReadOn(() => Taps.FindButton("TapIronHammerButton", out _));
            evening.Touch("TapIronHammerButton");
            var list = Loft.EquipChange!;
            evening.Until(() => list.Picks.IsOn);
            evening.Wait(1);
            var things = list.CategoryList[list.Pages.Page].Things.Items;
            list.Pages.Front!.Tapped!(things.FindIndex(thing => User.GetItemInfo(thing.itemId) is { itemLevel: < 4 }));
            evening.Touch("TapHammerUpgradeButton");
            evening.Reach(LOFT_PAGE.HAMMER);
            evening.Touch("TapRandomSelectionButton");
            evening.Touch("TapUpGradeButton");
            evening.Touch("TapOkButton");
        }) { Look = ShowAccessories },
        new("wear", "changeuserequip", SCENE.EQUIP, evening =>
        {
            ShowAccessories(evening);
            var grid = Loft.EquipChange!.Pages.Front!;
            grid.Tapped!(grid.Shown.First(icon => !icon.Value.isEquip).Key);
            evening.Touch("TapEquipButton");
        }),
        new("learn", "learnskill", SCENE.EQUIP, evening =>
        {
            Loft.TapSkillUpGradeButton();
            evening.Wait(2);
            evening.Touch("ButtonTap");
            evening.Wait(1);
            Loft.TapBack();
        }) { Has = player => player.SkillLevels.Clear(), Look = evening => Loft.TapSkillUpGradeButton() },
        new("feed", "refiningitem", SCENE.EQUIP, evening =>
        {
            ShowPet(evening);
            evening.Touch("TapUpGradeButton");
            evening.Reach(LOFT_PAGE.PET_UPGRADE);
            var choice = Loft.PetUpGrade!.Choice;
            choice.Use(Feast, 1);
            evening.Touch("TapUpGradeButton");
            evening.Touch("TapOkButton");
        }) { Look = ShowPet },
        new("evolve", "evolutionSupporter", SCENE.EQUIP, evening =>
        {
            ShowPet(evening);
            evening.Touch("TapEvolutionButton");
            evening.Reach(LOFT_PAGE.PET_EVOLITION);
            Loft.PetEvelution!.List.Shown.Values.Cast<QorPetEvolutionMenu>().First().TapEvolutionButton();
        }) { Has = player => player.Things[Snail].Level = 40, Look = evening => Loft.TapChangePetButton() },

        new("train", "levelupnpc", SCENE.MEMBER_UPGRADE, evening =>
        {
            ShowTraining(evening);
            var up = Objects.All<QorCasinoButtonHoldPress>().First(hold => hold.Object.Name == "Up").Object;
            up.Send("OnPress", true);
            evening.Wait(.1f);
            up.Send("OnPress", false);
            evening.Touch("ButtonTap");
            evening.Wait(1);
            Room.inputBackButtonEvent();
        }) { Look = ShowTraining },
        new("gift", "plus_one", SCENE.MEMBER_PLUS_ONE, evening =>
        {
            evening.Touch("TapRow");
            evening.Touch("TapNpcIcon");
            evening.Touch("TapPlusButton");
        }),
        new("seat", "changenpcformation", SCENE.MEMBER_CHANGE, evening =>
        {
            var bunks = (QorPartyScene)Room;
            foreach (var place in (int[])[1, 4])
            {
                bunks.TapSeat(bunks.Pulley.Middle.Seats[place].Object);
                evening.Wait(1);
            }
            for (var step = 0; step < 2; step++)
            {
                bunks.Alive()?.inputBackButtonEvent();
                evening.Wait(1);
            }
        }),
        new("shelf", "extensiondeck", SCENE.MEMBER_CHANGE, evening =>
        {
            var bunks = (QorPartyScene)Room;
            evening.Touch(bunks.Pulley.Tabs.Tabs[2]);
            evening.Until(() => bunks.NowIndex == 2 && !bunks.Pulley.IsMoving);
            evening.Touch("TapDeckUpdateButton");
            evening.Touch("TapOKButton");
        })
        {
            Has = player => player.Decks.RemoveRange(2, player.Decks.Count - 2),
            Then = evening =>
            {
                evening.Touch("TapNOButton");
                // The shelf in the middle rides along.
                evening.Touch(((QorPartyScene)Room).Pulley.Tabs.Tabs[0]);
            },
        },

        new("send", "start_search", SCENE.EMPLOYEESEARCH, evening =>
        {
            evening.Touch("TapSearchStartButton");
            evening.Touch("TapYesButton");
        }),
        new("find", "result_search", SCENE.EMPLOYEESEARCH, evening => evening.Touch("TapResultButton"))
        {
            Has = player => player.Search = new() { Token = 5, Pet = Snail, Map = Quay, Aid = -1, Duration = 2, End = day },
        },
        new("stop", "result_search", SCENE.EMPLOYEESEARCH, evening =>
        {
            evening.Touch("TapStopButton");
            evening.Touch("TapYesButton");
        }) { Has = player => player.Search = new() { Token = 5, Pet = Snail, Map = Quay, Aid = -1, Duration = 3, End = day.AddDays(10) } },

        new("spin", "casino_slot_result", SCENE.CASINO_SLOT, evening => evening.Press("Lever")),
        new("medals", "casino_purchase", SCENE.CASINO_SLOT, evening =>
        {
            ((QorCasinoSlotScene)Room).TapCasinoPurchaseButton();
            evening.Touch("TapBuyMedalButton");
            evening.Touch("TapOKButton");
        }) { Look = ShowTill },
        new("stamina", "casino_purchase", SCENE.CASINO_SLOT, evening =>
        {
            ((QorCasinoSlotScene)Room).TapCasinoPurchaseButton();
            evening.Touch("TapBetLimitUpButton");
            evening.Touch("TapYes");
        }) { Look = ShowTill },
        Exchange("medalprize", "casino_prize_exchange", SCENE.CASINO_PRIZE),
        Exchange("shellprize", "point_prize_exchange", SCENE.POINT_EXCHANGE),
        Exchange("honeyprize", "frontier_prize_exchange", SCENE.FRONTIER_EXCHANGE),

        new("letters", "getnewslist", SCENE.INFOLIST, _ => { })
        {
            IsAtDoor = true,
            // They lie open as long as something in them is new.
            Look = _ => ((QorInfoList)Room).Receipts.GoBack(),
        },
        new("present", "postfriendgift", SCENE.FRIEND_LIST, evening =>
        {
            evening.Touch("TapBase");
            evening.Touch("TapPresentButton");
            evening.Wait(1);
            ((QorFriendList)Room).GiftSelect.Parcel.Ask(Chips);
            evening.Touch("GiftOKButtonTap");
        }),
        new("part", "friend_ban", SCENE.FRIEND_LIST, evening =>
        {
            evening.Touch("TapBase");
            evening.Touch("TapDeletButton");
        }),
        new("write", "postfriendmessage", SCENE.FRIEND_LIST, evening =>
        {
            evening.Touch("TapBase");
            evening.Wait(1);
            var friends = (QorFriendList)Room;
            friends.TapPopUpButton(QorFriendList.POPUPTYPE.SEND_MESSAGE);
            evening.Wait(1);
            friends.PopUpSendMessage.Message.Text = "The kettle is on.";
            friends.PopUpSendMessage.TapOkButton();
        }),
        new("ask", "friendrequest", SCENE.ADD_FRIEND, evening =>
        {
            var hatch = (QorAddFriend)Room;
            hatch.Search(Stranger);
            evening.Until(() => !hatch.IsBusy && hatch.PopupAddFriend.Object.Active);
            evening.Wait(1);
            hatch.PopupAddFriend.TapOkButton();
        }) { Has = player => player.Friends.Remove(Stranger) },
        new("name", "change_user_name", SCENE.PROFILE, evening =>
        {
            evening.Touch("TapNameChangeButton");
            evening.Wait(1);
            var name = Objects.First<QorProfileNameChange>()!;
            name.NameInput.Text = "Wren";
            name.TapNameChangeOK();
        }),
        new("quests", "quest_view", SCENE.QUEST, _ => { }) { IsAtDoor = true },
        new("title", "changetitlename", SCENE.PROFILE, evening =>
        {
            evening.Touch("TapHornorButton");
            evening.Wait(1);
            Objects.All<QorProfileHornorListObject>().First(row => !row.checkBox.IsChecked).ChangeTitleName();
            evening.Wait(1);
            Objects.First<QorProfileHornor>()!.TapBackButton();
        }),

        new("calendar", "getstartgamedata", SCENE.STAGE_SELECT, _ => { }) { IsAtDoor = true, Hours = 24 },
        new("coinstage", "buycoinstage", SCENE.STAGE_SELECT, evening =>
        {
            var map = Objects.First<QorStageSelectManager>()!;
            map.SelectPurchaseStageID = User.StageDataList!.Values.First(stage => stage.PurchaseNeedCoin > 0).StageID;
            map.sController.ChangeStagePhase(STAGE_PHASE.PURCHASE_STAGE_POPUP, STAGE_PHASE.PURCHASE_STAGE_POPUP);
            evening.Wait(1.5f);
            Objects.First<QorPurchaseStagePopUp>()!.TapOKButton();
        }),
        new("box", "achievement_clear", SCENE.STAGE_SELECT, evening =>
            Objects.First<QorStageSelectManager>()!.TreasureChallengeSystemController!.NewUserButton!.TapTreasureChallengeButton())
        { Hours = 24 },
    ];

    static QorItemEquipUpgrade Loft => (QorItemEquipUpgrade)Room;

    static Deed Exchange(string name, string action, SCENE room) => new(name, action, room, evening =>
    {
        var shop = (PrizeExchange)Room;
        foreach (var tab in shop.CategoryButton.Tabs)
        {
            shop.TapPrizeCategoryButton(tab);
            evening.Wait(1);
            if (shop.Things.Shown.Values.Cast<PrizeMenu>().FirstOrDefault(menu => menu.Prize.MostFor(shop.Owned) > 0) is not { } menu)
                continue;
            menu.TapAreaCollider();
            evening.Touch("TapExChangeButton");
            evening.Wait(1);
            if (!QorPopUpManager.Instance.CheckDrawPopUp())
                evening.Touch("TapOKButton");
            return;
        }
    });

    static void TakeRoll(Evening evening)
    {
        evening.ReadOn(() => ((QorSlotScene2)Room).slotRedrawResultSelectDialog.showDlg);
        evening.Touch("TapSlotRedrawSelectDecide");
        evening.Touch("TapOkButton");
    }

    static void ShowAccessories(Evening evening)
    {
        Loft.DrawEquipChange(ITEM_TYPE.ACCSE);
        evening.ReadOn(() => true);
    }

    static void ShowPet(Evening evening)
    {
        Loft.TapChangePetButton();
        evening.ReadOn(() => true);
        Loft.PetChange!.ConfirmationDialog.SetSelectItem(Snail);
        evening.Wait(1);
    }

    static void ShowTraining(Evening evening)
    {
        var training = (QorNPCUpgradeEquipScene)Room;
        training.TapListButton(2);
        evening.ReadOn(() => training.SceneType == TRAINING_PAGE.LVUP);
    }

    static void ShowTill(Evening evening)
    {
        ((QorCasinoSlotScene)Room).TapCasinoPurchaseButton();
        evening.Wait(1);
    }

    /// <summary>What all deeds together need.</summary>
    static void Furnish(Player player) => (player.Wallet.Medals, player.Wallet.Points) = (200, 500);

    void LeafTo(QorSlotTypes kind)
    {
        var loft = (QorSlotScene2)Room;
        while (loft.FrameManager!.SlotType != (int)kind)
        {
            Touch("TapArrowL");
            Until(() => loft.CanTap);
        }
    }

    void Roll()
    {
        Touch("Tap10RunButton");
        Touch("TapSlotOK");
    }

    void Reach(LOFT_PAGE page)
    {
        Until(() => Loft.SceneType == page);
        ReadOn(() => true);
    }

    void Press(string name)
    {
        var button = Objects.All<ButtonMessage>().First(button => button.Object.Name == name).Object;
        button.Send("OnPress", true);
        Step();
        Step();
        button.Send("OnPress", false);
        button.Send("OnClick");
    }
}
