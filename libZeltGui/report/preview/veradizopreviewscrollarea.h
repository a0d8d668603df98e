#pragma once
#include <QScrollArea>

class VERadizoPreviewWindow;

// At the end of a page the key Page Down shows the next page; at its start Page Up shows the previous one.
class VERadizoPreviewScrollArea : public QScrollArea
{
    Q_OBJECT
public:
    explicit VERadizoPreviewScrollArea(VERadizoPreviewWindow *window);

    void scrollToTopLeft() { ensureVisible(0, 0, 0, 0); }
    void scrollToBottom();

protected:
    void keyPressEvent(QKeyEvent *event) override;

private:
    VERadizoPreviewWindow *m_window;
};
