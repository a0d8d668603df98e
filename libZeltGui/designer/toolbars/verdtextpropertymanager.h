#pragma once
#include "designer/verdpropertymanager.h"
#include <QFont>

class QAction;
class QActionGroup;
class QComboBox;
class QFontComboBox;
struct VERadizoTextStyle;

// Toolbar and menu for font, alignment and colour of labels, fields and texts.
class VERDTextPropertyManager : public VERDPropertyManager
{
    Q_OBJECT
public:
    explicit VERDTextPropertyManager(VERDMainWindow *mainWindow);

    void setEnabled(bool enabled) override;
    void buildMenu(QMenu *menu) override;
    void buildToolBar(QToolBar *toolBar) override;
    void applyChangesToItem(VERadizoItem *item, int property) override;
    void applyChangesToManager(VERadizoItem *item) override;
    void reset() override;

    // These functions show and store a value. They don't change any item.
    void fontChanged(QFont const &font);
    void colorChanged(QColor const &color);
    void alignmentChanged(Qt::Alignment alignment);
    void setAlignment(Qt::Alignment alignment) { alignmentChanged(alignment); }

public slots:
    void textBold();
    void textItalic();
    void textUnderline();
    void textColor();
    void textFamily(QString const &f);
    void textSize(QString const &p);
    void textAlignHorizontal(QAction *action);
    void textAlignVertical(QAction *action);

private:
    QAction *addStyle(char const *icon, QString const &text, int key, void (QFont::*style)(bool), void (VERDTextPropertyManager::*slot)());
    void addAlignment(Qt::Alignment flag, char const *icon, QString const &text, QString const &tip);
    void applyToStyle(VERadizoTextStyle &style, int property) const;

    QActionGroup *m_horizontal;                         // data of each action: a Qt::AlignmentFlag
    QActionGroup *m_vertical;
    QAction *m_bold;
    QAction *m_italic;
    QAction *m_underline;
    QAction *m_colorAction;
    QFontComboBox *m_fontCombo = nullptr;
    QComboBox *m_sizeCombo = nullptr;
    QFont m_font;
    Qt::Alignment m_alignment;
    QColor m_color;                                     // invalid until a colour is selected or read
};
