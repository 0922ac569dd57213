/*
 * Holds the table of deeds, each a script that plays one change of the player's record through the
 * game's own screens, and the helpers that these scripts share. A script touches buttons by name
 * or calls a screen's methods directly, and between them waits with Wait, Until or ReadOn for the
 * next page. Has, Before and First set up what the touches count on, and Look leads back to what
 * was changed. The casts of Room hold only while the scene named by the deed is open, and the
 * order of touches and waits must stay as it is.
 */
using Vantoria.Content.World;
using Vantoria.Engine.Ui;
using Vantoria.Game.Screens.Draws.Scene;
using Vantoria.Game.Screens.Friends.Finding;
using Vantoria.Game.Screens.Friends.List;
using Vantoria.Game.Screens.Shop;
using Vantoria.Server.Actions;
using Vantoria.Server.Players;
using ITEM_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.ITEM_TYPE;
using LOFT_PAGE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.SCENE_TYPE;
using TRAINING_PAGE = Vantoria.Game.Screens.Party.Members.QorNPCUpgradeEquipScene.SCENE_TYPE;

namespace Vantoria.Content.Road.Returns;

internal sealed partial class Evening
{
    /// <summary>
    /// These tie a deed's preparation to its touches. Snail is the pet that ShowPet selects, so Has
    /// and the searches must name the same one; Stranger is taken off the friends before a deed
    /// asks for his friendship or lets him ask.
    /// </summary>
    const int PatientBell = 7, Snail = 2500001, Feast = 2510003, Quay = 2520001, Chips = 1000001, Member = 2, FirstStage = 101, Stranger = 100000003;

    /// <summary>One for each thing that a player can change behind the menu.</summary>
    public static readonly Deed[] Deeds =
    [
        new("ring", "SlotRun", SCENE.SLOT, evening =>
        {
            // The kind comes first, because Roll touches a button of the same name for another
            // bell.
            evening.LeafTo(QorSlotTypes.PremiumSlot);
            evening.Touch("Tap10RunButton");
            evening.Touch("TapSlotOK");
        }) { Look = evening => evening.LeafTo(QorSlotTypes.PremiumSlot) },
        new("children", "SlotRun", SCENE.SLOT, evening =>
        {
            evening.Touch("TapEnjoyRunButton");
            evening.Touch("TapSlotOK");
        })
        {
            Has = player => player.Achievements.Remove(Draws.ThisVersion),
            Before = () => Run.SlotType = QorSlotScene2Paramater.SLOT_TYPE.ENJOY,
        },
        new("roll", "SlotRedrawRun", SCENE.SLOT, evening => evening.Roll())
        {
            Before = () => Run.EventSlotMainFrameIndex = PatientBell,
            IsKept = true,
        },
        new("reroll", "SlotRedrawRun", SCENE.SLOT, RollAgain)
        {
            Before = () => Run.EventSlotMainFrameIndex = PatientBell,
            First = FirstRoll,
            Again = RollAgain,
            IsKept = true,
        },
        new("keep", "SlotRedrawDecide", SCENE.SLOT, TakeRoll)
        {
            First = FirstRoll,
            Before = () => Run.EventSlotMainFrameIndex = PatientBell,
            Again = TakeRoll,
            Look = evening => evening.LeafTo(QorSlotTypes.RedrawSlotPlus),
        },
        new("cook", "mixed", SCENE.MIXED, evening =>
        {
            var kitchen = (QorMixedScene)Room;
            // Leafs to the right until the front page has the card. All is true for a page without
            // cards, so the wait inside also asks for a count above zero; otherwise a page that is
            // still filling would be leafed past.
            while (kitchen.Pages.Front!.Shown.Values.All(card => card.Recipe != Recipes.Bean))
            {
                evening.Touch("TapArrowR");
                evening.Until(() => !kitchen.Pages.IsMoving && kitchen.Pages.Front is { Shown.Count: > 0 });
            }
            // Tapped takes the recipe's number, so the place of the card on the page does not
            // matter.
            kitchen.Pages.Tapped!(Recipes.Bean);
            evening.Wait(1);
            evening.Touch("TapMixedItemButton");
            evening.Touch("TapOK");
        })
        {
            Has = player =>
            {
                // Raises each ingredient to what the recipe needs and never lowers it: with a need
                // of 3, a count of 1 becomes 3 and a count of 5 stays.
                foreach (var (item, count) in Array.Find(Recipes.All, recipe => recipe.Id == Recipes.Bean)!.Needs)
                    player.Things[item].Count = Math.Max(player.CountOf(item), count);
            },
        },
        new("sell", "sellitem", SCENE.ITEMSELL, evening =>
        {
            evening.Touch("TapRankButton");
            evening.Touch("TapSell");
            evening.Touch("TapSellButton");
        }),

        new("improve", "refiningitem", SCENE.EQUIP, evening =>
        {
            // Chosen by level, rank and category, not by its place in the list. First throws when
            // he owns nothing of the kind, so the deed fails here instead of improving something
            // else.
            var thing = User.InventoryInfoDict.Values.First(owned => owned is { itemMaster: 1, itemLevel: 3 } && User.GetItemRank(owned.itemId) > 2
                && User.GetItemCategory(owned.itemId) == (int)ItemCategory.ACCSE).itemId;
            ShowAccessories(evening);
            Loft.EquipChange!.ItemConfirmationDialog.SetSelectItem(thing);
            evening.Touch("TapUpGradeButton");
            // The list and the upgrade page both have a TapUpGradeButton. Without this wait the
            // second touch could still meet the first one.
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
            // The list has to be in its picking state before a tap on a thing means a choice.
            evening.Until(() => list.Picks.IsOn);
            evening.Wait(1);
            // Tapped expects a position, so the index is sought in the items of the category that
            // is open now. Levels 5, 4 and 2 give index 2. A thing without item info does not
            // match the pattern and is passed over.
            var things = list.CategoryList[list.Pages.Page].Things.Items;
            list.Pages.Front!.Tapped!(things.FindIndex(thing => User.GetItemInfo(thing.itemId) is { itemLevel: < 4 }));
            evening.Touch("TapHammerUpgradeButton");
            evening.Reach(LOFT_PAGE.HAMMER);
            evening.Touch("TapRandomSelectionButton");
            evening.Touch("TapUpGradeButton");
            evening.Touch("TapOkButton");
        }) { Look = ShowAccessories, TakesMany = true },
        new("wear", "changeuserequip", SCENE.EQUIP, evening =>
        {
            ShowAccessories(evening);
            var grid = Loft.EquipChange!.Pages.Front!;
            // Takes the first thing that is not worn yet, so that the request has something to
            // change. The key in Shown is the position that Tapped expects.
            grid.Tapped!(grid.Shown.First(icon => !icon.Value.isEquip).Key);
            evening.Touch("TapEquipButton");
        }),
        new("learn", "learnskill", SCENE.EQUIP, evening =>
        {
            // Has has emptied his skill levels, so no skill is at its end already.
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
            // One piece is put in through the choice itself, wherever it lies in the list.
            choice.Use(Feast, 1);
            evening.Touch("TapUpGradeButton");
            evening.Touch("TapOkButton");
        }) { Look = ShowPet },
        new("evolve", "evolutionSupporter", SCENE.EQUIP, evening =>
        {
            // Has has set this same pet to level 40 before the room opened.
            ShowPet(evening);
            evening.Touch("TapEvolutionButton");
            evening.Reach(LOFT_PAGE.PET_EVOLITION);
            Loft.PetEvelution!.List.Shown.Values.Cast<QorPetEvolutionMenu>().First().TapEvolutionButton();
        }) { Has = player => player.Things[Snail].Level = 40, TakesMany = true, Look = evening => Loft.TapChangePetButton() },

        new("train", "levelupnpc", SCENE.MEMBER_UPGRADE, evening =>
        {
            ShowTraining(evening);
            // Several buttons are of this type, so the name decides. It is given a press and a
            // release with a short wait between them, as a held button gets them, and no click.
            var up = Objects.All<QorCasinoButtonHoldPress>().First(hold => hold.Object.Name == "Up").Object;
            up.Send("OnPress", true);
            evening.Wait(.1f);
            up.Send("OnPress", false);
            evening.Touch("ButtonTap");
            evening.Wait(1);
            Room.inputBackButtonEvent();
        }) { Look = ShowTraining },
        new("arm", "levelupnpc", SCENE.MEMBER_UPGRADE, evening =>
        {
            ShowTraining(evening);
            var training = (QorNPCUpgradeEquipScene)Room;
            training.TapEquipChangeButton();
            evening.ReadOn(() => training.SceneType == TRAINING_PAGE.EQUIP);
            var list = training.NPCEquipChange.List;
            // Tries the weapons in the order of their keys until one offers the equip button, and
            // stops there, since the next tap would choose another. The touch below relies on one
            // having been found.
            foreach (var weapon in list.Shown.Keys.Order())
            {
                list.Tapped!(weapon);
                evening.Wait(1);
                if (Taps.FindButton("TapEquipButton", out _))
                    break;
            }
            evening.Touch("TapEquipButton");
        }) { Look = ShowTraining },
        new("gift", "plus_one", SCENE.MEMBER_PLUS_ONE, evening =>
        {
            evening.Touch("TapRow");
            evening.Touch("TapNpcIcon");
            evening.Touch("TapPlusButton");
        }) { Has = player => player.Things[Member].Count = 2 },
        new("lesson", "save_user_tutorial", SCENE.MEMBER_PLUS_ONE, _ => { })
        {
            // The request goes out on entering, so there is nothing to touch. For that the lesson
            // must count as not yet seen: the hexadecimal text is read as a number, the lesson's
            // bit is cleared, and the rest is written back. If it were bit 3, ff would become f7.
            IsAtDoor = true,
            Has = player => player.Tutorials = (Convert.ToUInt64(player.Tutorials, 16) & ~(1UL << (int)TutorialsType2.MemberPlusOne)).ToString("x"),
        },
        new("seat", "changenpcformation", SCENE.MEMBER_CHANGE, evening =>
        {
            var bunks = (QorPartyScene)Room;
            // Both seats belong to one change of the formation, and the wait lets the first tap
            // take effect before the second.
            foreach (var place in (int[])[1, 4])
            {
                bunks.TapSeat(bunks.Pulley.Middle.Seats[place].Object);
                evening.Wait(1);
            }
            // Goes back two steps. The room may be gone after the first, hence the check with
            // Alive on each pass.
            for (var step = 0; step < 2; step++)
            {
                bunks.Alive()?.inputBackButtonEvent();
                evening.Wait(1);
            }
        }),
        new("ride", "changenpcformation", SCENE.MEMBER_CHANGE, evening =>
        {
            var bunks = (QorPartyScene)Room;
            evening.Touch(bunks.Pulley.Tabs.Tabs[1]);
            // The index alone is not enough: the pulley may still be moving, and the deed leaves
            // right after this.
            evening.Until(() => bunks.NowIndex == 1 && !bunks.Pulley.IsMoving);
            evening.Leave();
        }),
        new("party", "changecurrentdeck", SCENE.STAGE_SELECT, evening =>
        {
            evening.ShowHelpers();
            evening.Touch("HelperRow(Clone)");
            // The arrow belongs to the party's card, which opens only after a helper has been
            // touched.
            evening.Until(() => Map.StagePhase == STAGE_PHASE.PARTY_INFO);
            evening.Touch("TapArrow");
            evening.Wait(1);
            evening.Leave();
        }),
        new("helper", "clearhelper", SCENE.STAGE_SELECT, evening =>
        {
            evening.ShowHelpers();
            evening.Touch("TapResetButton");
            evening.Touch("OnOkButton");
        }) { IsOfDay = true, Has = player => player.Day.RecommendedUses = 0, Look = evening => evening.ShowHelpers() },
        new("shelf", "extensiondeck", SCENE.MEMBER_CHANGE, evening =>
        {
            var bunks = (QorPartyScene)Room;
            evening.Touch(bunks.Pulley.Tabs.Tabs[2]);
            // The button for another shelf is touched only once its tab has been reached and the
            // pulley stands still.
            evening.Until(() => bunks.NowIndex == 2 && !bunks.Pulley.IsMoving);
            evening.Touch("TapDeckUpdateButton");
            evening.Touch("TapOKButton");
        })
        {
            // Keeps the first two decks, so that there is a shelf left to add: of five decks three
            // go, of two none. With fewer than two the count would be negative and RemoveRange
            // would throw.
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
            // The search prepared here ends ten days after the day of the visit, so it is still
            // under way and can be stopped. The one for the deed before ends on that day and has a
            // result to fetch.
            evening.Touch("TapStopButton");
            evening.Touch("TapYesButton");
        }) { Has = player => player.Search = new() { Token = 5, Pet = Snail, Map = Quay, Aid = -1, Duration = 3, End = day.AddDays(10) } },

        new("spin", "casino_slot_result", SCENE.CASINO_SLOT, evening => evening.Press("Lever"))
        {
            // Before the first one the bet is told, by the same request.
            First = evening =>
            {
                evening.Press("Lever");
                // The deed itself pulls the same lever again, so the first spin has to be over.
                evening.ReadOn(() => !Room.IsBusy);
            },
        },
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
        Exchange("honeyprize", "frontier_prize_exchange", SCENE.FRONTIER_EXCHANGE) with { TakesMany = true },

        new("letters", "getnewslist", SCENE.INFOLIST, _ => { })
        {
            IsAtDoor = true,
            // They lie open as long as something in them is new.
            Look = _ => ((QorInfoList)Room).Receipts.GoBack(),
        },
        new("approve", "approvalfriendrequest", SCENE.INFOLIST, evening =>
        {
            OpenRequest(evening);
            ((QorInfoList)Room).Letter.TapOkButton();
        }) { Has = AskForFriendship, Look = ShowRequests },
        new("decline", "", SCENE.INFOLIST, evening =>
        {
            OpenRequest(evening);
            ((QorInfoList)Room).Letter.TapCancelButton();
            evening.Touch("TapYes");
        }) { Has = AskForFriendship, Look = ShowRequests },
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
            // The text is put straight into the field, so the deed needs no typing and no focus.
            friends.PopUpSendMessage.Message.Text = "The kettle is on.";
            friends.PopUpSendMessage.TapOkButton();
        }),
        new("ask", "friendrequest", SCENE.ADD_FRIEND, evening =>
        {
            var hatch = (QorAddFriend)Room;
            hatch.Search(Stranger);
            // Search returns before its answer is there. The card may be confirmed only when the
            // hatch is no longer busy and the card is active.
            evening.Until(() => !hatch.IsBusy && hatch.PopupAddFriend.Object.Active);
            evening.Wait(1);
            hatch.PopupAddFriend.TapOkButton();
        }) { Has = player => player.Friends.Remove(Stranger) },
        new("befriend", "friendrequest", SCENE.STAGE_SELECT, evening =>
        {
            // Has to be set before the card opens, because the card is about this acquaintance. In
            // a string with two dollar signs only double braces are filled in, so the single ones
            // stay as part of the JSON.
            SlotMark.Acquaintance.Text = $$"""{"friend_cd":{{Stranger}},"user_name":"Wren","level":9,"job_id":2,"weapon_id":30001,"princess_id":980001}""";
            evening.Open(STAGE_PHASE.FRIEND_REQUEST);
            Objects.First<QorStageSelectAddFriend>()!.TapOkButton();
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
        new("thanks", "sns_popup", SCENE.QUEST, evening =>
        {
            // The done quests are on another tab than the one shown first, and the TapBase that
            // follows has to be one of theirs.
            ShowDone(evening);
            evening.Touch("TapBase");
            evening.Touch("TapTwitterButton");
        }) { Look = ShowDone },
        new("review", "review_wrote", SCENE.STAGE_SELECT, evening =>
        {
            // Opened directly, without waiting for the game to ask for a review by itself.
            evening.Open(STAGE_PHASE.WRITE_REVIEW);
            Objects.First<QorReViewPopUp>()!.TapOKButton();
        }),
        new("title", "changetitlename", SCENE.PROFILE, evening =>
        {
            evening.Touch("TapHornorButton");
            evening.Wait(1);
            // A row that is ticked is his title already, so the first one without a tick is taken.
            // First throws when there is none.
            Objects.All<QorProfileHornorListObject>().First(row => !row.checkBox.IsChecked).ChangeTitleName();
            evening.Wait(1);
            Objects.First<QorProfileHornor>()!.TapBackButton();
        }),

        new("calendar", "world_map", SCENE.STAGE_SELECT, _ => { }) { IsAtDoor = true, Hours = 24 },
        new("coinstage", "buycoinstage", SCENE.STAGE_SELECT, evening => evening.BuyStage(0)) { Look = ShowCoinStages },
        // The first one is stopped for it.
        new("otherstage", "buycoinstage", SCENE.STAGE_SELECT, evening => evening.BuyStage(1))
        {
            Look = ShowCoinStages,
            First = evening =>
            {
                evening.BuyStage(0);
                evening.Leave();
            },
        },
        new("box", "achievement_clear", SCENE.STAGE_SELECT, evening =>
            Map.TreasureChallengeSystemController!.NewUserButton!.TapTreasureChallengeButton())
        { Hours = 24 },
    ];

    /// <summary>
    /// Looked up anew at each use, so a map that was left and loaded again is found. Away from the
    /// map there is none, and using the result throws.
    /// </summary>
    static QorStageSelectManager Map => Objects.First<QorStageSelectManager>()!;

    /// <summary>
    /// Throws in any other room, so use it only in deeds whose room is EQUIP.
    /// </summary>
    static QorItemEquipUpgrade Loft => (QorItemEquipUpgrade)Room;

    /// <summary>
    /// Builds a deed for one of the prize rooms. It goes through the tabs, takes the first prize
    /// that he can pay for, and ends there. When no tab has one, it ends without having touched an
    /// exchange button.
    /// </summary>
    static Deed Exchange(string name, string action, SCENE room) => new(name, action, room, evening =>
    {
        var shop = (PrizeExchange)Room;
        foreach (var tab in shop.CategoryButton.Tabs)
        {
            shop.TapPrizeCategoryButton(tab);
            evening.Wait(1);
            // MostFor above zero means that what he owns is enough for at least one. If the menus
            // at places 0, 1 and 2 allow 0, 3 and 1, the one at place 1 is taken.
            if (shop.Things.Shown.OrderBy(place => place.Key).Select(place => (PrizeMenu)place.Value)
                .FirstOrDefault(menu => menu.Prize.MostFor(shop.Owned) > 0) is not { } menu)
                continue;
            menu.TapAreaCollider();
            evening.Touch("TapExChangeButton");
            evening.Wait(1);
            // If a question is already up, it is answered like others that follow a deed. Only
            // without one is the button on the card touched.
            if (!QorPopUpManager.Instance.CheckDrawPopUp())
                evening.Touch("TapOKButton");
            return;
        }
    });

    /// <summary>
    /// Serves as the deed and as its repetition, so it begins by waiting for the dialog instead of
    /// assuming that it is open.
    /// </summary>
    static void TakeRoll(Evening evening)
    {
        evening.ReadOn(() => ((QorSlotScene2)Room).slotRedrawResultSelectDialog.showDlg);
        evening.Touch("TapSlotRedrawSelectDecide");
        evening.Touch("TapOkButton");
    }

    /// <summary>
    /// Ends only when the results are shown. The deeds that use it start from a roll that waits for
    /// a decision.
    /// </summary>
    static void FirstRoll(Evening evening)
    {
        evening.Roll();
        evening.ReadOn(() => ((QorSlotScene2)Room).slotRedrawResultSelectDialog.showDlg);
    }

    /// <summary>
    /// Needs an earlier roll that is still undecided, because only its dialog offers the button for
    /// another one.
    /// </summary>
    static void RollAgain(Evening evening)
    {
        evening.ReadOn(() => ((QorSlotScene2)Room).slotRedrawResultSelectDialog.showDlg);
        evening.Touch("TapSlotRedrawSelectRedraw");
        evening.Touch("TapSlotRedrawOK");
    }

    static void AskForFriendship(Player player)
    {
        player.Friends.Remove(Stranger);
        // The number is raised before it is given: after letter 7 this one gets 8, and LastLetter
        // is again the number of the newest.
        var letter = Friends.RequestOf(Stranger);
        (letter.Id, letter.At) = (++player.LastLetter, day);
        player.Letters.Add(letter);
    }

    static void ShowRequests(Evening evening)
    {
        var hatch = (QorInfoList)Room;
        // The receipts can lie open when the room is entered, so they are closed before a tab is
        // chosen.
        hatch.Receipts.GoBack();
        evening.Wait(1);
        hatch.TapTabButton(hatch.Tabs.Tabs[(int)QorInfoList.SORT_TYPE.FRIEND]);
        evening.Wait(1);
    }

    /// <summary>
    /// Touches a TapBase on the tab of friends, where AskForFriendship has put a request. A deed
    /// that calls this without it has nothing to count on.
    /// </summary>
    static void OpenRequest(Evening evening)
    {
        ShowRequests(evening);
        evening.Touch("TapBase");
        evening.Wait(1);
    }

    static void ShowDone(Evening evening)
    {
        var board = (QorQuestScene)Room;
        board.TapTabButton(board.Tabs.Tabs[1]);
        evening.Wait(1);
    }

    static void ShowAccessories(Evening evening)
    {
        Loft.DrawEquipChange(ITEM_TYPE.ACCSE);
        // The condition is true from the start, so nothing is waited for beyond what ReadOn itself
        // waits for.
        evening.ReadOn(() => true);
    }

    static void ShowPet(Evening evening)
    {
        Loft.TapChangePetButton();
        evening.ReadOn(() => true);
        // Sets the pet directly in the dialog. That exists only once the page for changing pets is
        // open, so this cannot move above the wait.
        Loft.PetChange!.ConfirmationDialog.SetSelectItem(Snail);
        evening.Wait(1);
    }

    static void ShowTraining(Evening evening)
    {
        var training = (QorNPCUpgradeEquipScene)Room;
        training.TapListButton(2);
        // The buttons for levels and equipment that callers use next belong to this page.
        evening.ReadOn(() => training.SceneType == TRAINING_PAGE.LVUP);
    }

    static void ShowTill(Evening evening)
    {
        ((QorCasinoSlotScene)Room).TapCasinoPurchaseButton();
        evening.Wait(1);
    }

    /// <summary>What all deeds together need.</summary>
    static void Furnish(Player player) => (player.Wallet.Medals, player.Wallet.Points) = (200, 500);

    /// <summary>
    /// Leafs to the left, one kind at a time, and touches nothing when the kind is already in
    /// front, so a deed and its Look can both call it. The kind must be among those on offer, since
    /// the loop ends only on reaching it. Each pass waits until taps are taken again, or the next
    /// one could be lost.
    /// </summary>
    void LeafTo(QorSlotTypes kind)
    {
        var loft = (QorSlotScene2)Room;
        while (loft.FrameManager!.SlotType != (int)kind)
        {
            Touch("TapArrowL");
            Until(() => loft.CanTap);
        }
    }

    static void ShowCoinStages(Evening evening) => evening.ShowIsle(Map.CoinDungeonStageIDTop);

    /// <summary>What is far from the middle of the map isn't drawn.</summary>
    void ShowIsle(int isle)
    {
        Map.StageIconBaseMoveManager.ShowIsle(isle);
        // The icons around the isle are drawn only after the map has moved there.
        Wait(3);
    }

    /// <summary>Of the first stage.</summary>
    void ShowHelpers()
    {
        Map.ChooseStage(Objects.All<ButtonMessage>().First(button => button.Object.Name == $"{FirstStage}Button").Object);
        // Some stages show a list of ranks first and others go straight to the helpers, so either
        // ends this wait. After a choice of rank the last wait brings both ways together; without
        // one it is met at once.
        ReadOn(() => Map.StagePhase is STAGE_PHASE.RANK_LIST or STAGE_PHASE.SELECT_BACKER);
        if (Map.StagePhase == STAGE_PHASE.RANK_LIST)
            Touch("LevelBase1");
        ReadOn(() => Map.StagePhase == STAGE_PHASE.SELECT_BACKER);
    }

    /// <summary>One of the cards over the map.</summary>
    void Open(STAGE_PHASE card)
    {
        Map.sController.ChangeStagePhase(card, card);
        // Callers look for the card's objects right after this, so it must have had time to
        // appear.
        Wait(1.5f);
    }

    /// <param name="place">Among those that cost coins today.</param>
    void BuyStage(int place)
    {
        // Counts from zero, and only stages with a price: with prices 0, 5, 0 and 8, place 1 is
        // the fourth stage. ElementAt throws when there are too few. The number is set before the
        // card opens, since the card sells the stage that is chosen here.
        Map.SelectPurchaseStageID = User.StageDataList!.Values.Where(stage => stage.PurchaseNeedCoin > 0).ElementAt(place).StageID;
        Open(STAGE_PHASE.PURCHASE_STAGE_POPUP);
        Objects.First<QorPurchaseStagePopUp>()!.TapOKButton();
    }

    void Roll()
    {
        Touch("Tap10RunButton");
        Touch("TapSlotOK");
    }

    void Reach(LOFT_PAGE page)
    {
        // First the page has to change, then ReadOn waits for what comes up on it. In the other
        // order ReadOn could finish on the old page.
        Until(() => Loft.SceneType == page);
        ReadOn(() => true);
    }

    void Press(string name)
    {
        // Sends the messages of a finger straight to the object, so its place on the screen does
        // not matter. The two steps let the game see it pressed before the release, and the click
        // comes last, as after a real touch. First throws when no button has the name.
        var button = Objects.All<ButtonMessage>().First(button => button.Object.Name == name).Object;
        button.Send("OnPress", true);
        Step();
        Step();
        button.Send("OnPress", false);
        button.Send("OnClick");
    }
}
