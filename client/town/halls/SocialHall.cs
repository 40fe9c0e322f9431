// The chat of all players, and who is online.
sealed class SocialHall : SingleMenu<SocialHall>
{
    const int MostMessages = 101;

    const float SecondsToRefresh = 5;

    public required TextField chatInput;
    public required ScrollView scrollRect;
    public required RowList<SocialHallChatCard> chatCards;
    public required RowList<OnlinePlayerCard> playersOnline;

    // Whether to scroll to the last message, and whether the player is dragging the chat, which prevents that.
    bool needsToUpdateScroll = true,
        isScrolling;

    /// <summary>
    /// Set on opening and after sending. The next render that has both profile and history clears
    /// it and scrolls to the end, even if the player was dragging.
    /// </summary>
    bool isFirstLoadOfMessagesOnScreen;

    // Messages are laid out at the end of the frame that renders them, or one later when the hall has just opened.
    float renderedAt;

    /// <summary>
    /// Menus with ignoreCloseAll are skipped, so one of them lying on top does not take the focus
    /// from the chat.
    /// </summary>
    bool IsInFront => Menu.openMenus.FindLast(menu => !menu.ignoreCloseAll) == overlayMenu;

    /// <summary>
    /// Zero is the lower end, the position Step scrolls to. Content no higher than the view counts
    /// as being at the bottom too.
    /// </summary>
    bool IsAtBottom => scrollRect.Position.Y < 0.001f || scrollRect.Content.Size.Y <= scrollRect.Owner.Size.Y;

    public SocialHall() => autoFixScrollRectsOnOpen = false;

    protected override void Activated()
    {
        needsToUpdateScroll = isFirstLoadOfMessagesOnScreen = true;
        Tracker.Track(Event.menu_socialhall);
        chatCards.ShowLoading();
        playersOnline.ShowLoading();
        this.Watch(RenderChat, State.chatMessageHistory, State.profile);
        this.Watch(ShowUsersOnline, State.userProfilesOnline);
        Every(SecondsToRefresh, UpdateChat, first: 0);
        Every(SecondsToRefresh, UpdateUsersOnline, first: 0);
    }

    /// <summary>
    /// Stops both refresh timers, so a closed hall sends no further requests; Activated starts them
    /// again.
    /// </summary>
    protected override void Deactivated() => CancelAll();

    public void UpdateChat() => State.chatMessageHistory.Update(true);

    public void UpdateUsersOnline() => State.userProfilesOnline.Update(true);

    void ShowUsersOnline()
    {
        // Until the first answer the loading note stays. Afterwards the highest level comes first.
        if (State.userProfilesOnline.t?.Profiles is { } players)
            playersOnline.Show(
                players.OrderByDescending(player => player.Level),
                (card, player) => card.ShowPlayer(player, isOnline: true)
            );
    }

    public void RenderChat()
    {
        // The own key is needed to tell own messages from others. Both states are watched, so
        // whichever arrives second brings the first render.
        if (State.profile.t is not { } me || State.chatMessageHistory.t is not { } history)
            return;
        Log.Debug("Render chat");
        // Has to be read before Show changes the height of the content: a player at the bottom
        // follows new messages, one reading further up is left there. `|=` keeps a scroll that is
        // still due.
        needsToUpdateScroll |= !isScrolling && IsAtBottom;
        renderedAt = Time.Real;
        int number = 0;
        chatCards.Show(
            (history.Chat ?? []).TakeLast(MostMessages),
            (card, message) => card.Init(message, isOwn: message.User == me.Key, isEven: number++ % 2 == 0)
        );
        if (!isFirstLoadOfMessagesOnScreen)
            return;
        Log.Debug("Is first load of messages");
        isFirstLoadOfMessagesOnScreen = isScrolling = false;
        needsToUpdateScroll = true;
    }

    public void SendChat()
    {
        // `written` keeps the text as typed, so that a failed sending can restore it without the
        // filter's changes.
        string written = chatInput.Text,
            message = ChatFilter.FilterMessage(written.Replace("\n", "").Replace("\r", "")).Trim();
        chatInput.Text = "";
        if (message == "")
            return;
        ChatApi.Send(
            new ChatSendData { Message = message },
            _ =>
            {
                isFirstLoadOfMessagesOnScreen = true; // scrolls down to the player's own message, wherever the chat was
                UpdateChat();
            },
            (_, _) =>
            {
                // Restores the text only into an empty field, so anything typed while the request
                // ran is kept.
                if (chatInput.Text == "")
                    chatInput.Text = written;
            }
        );
    }

    public void OnBeginDrag()
    {
        needsToUpdateScroll = false;
        isScrolling = true;
    }

    public void OnEndDrag() => isScrolling = false;

    protected override void Step()
    {
        // Waits for a later frame than the render, because the content's size is old until the new
        // rows are laid out. It scrolls once and then leaves the position to the player.
        if (needsToUpdateScroll && !isScrolling && Time.Real > renderedAt && scrollRect.Content.Size.Y > 0)
        {
            scrollRect.Position = Vector2.Zero;
            needsToUpdateScroll = false;
        }
        KeepFocus();
    }

    // Whatever is typed goes to the chat, even after a click elsewhere.
    void KeepFocus()
    {
        // Acts only when the two differ. Once another menu is in front, the focus is cleared only
        // if the chat field still holds it, so a field of that menu keeps its own.
        if (IsInFront == chatInput.HasFocus)
            return;
        if (IsInFront)
            chatInput.Focus();
        else
            Interface.Focus = null;
    }
}
