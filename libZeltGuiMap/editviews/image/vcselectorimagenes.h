#pragma once
#include <QButtonGroup>
#include <QToolButton>

// A grid of picture buttons, filled column by column, of which one is checked.
class VCSelectorImagenes : public QWidget
{
    Q_OBJECT
public:
    // nFilas -1: calculated from nColumnas; both -1: one row.
    VCSelectorImagenes(QList<QPixmap> const *pImagenes, int nFilas, int nColumnas, QWidget *pParent);

    QButtonGroup m_grupo;                                // the id of a button is its place in pImagenes

signals:
    void buttonClicked(int id);
};

// A tool button with a menu that is as narrow as one without the menu's arrow.
class VCToolButtonMenu : public QToolButton
{
public:
    using QToolButton::QToolButton;
    QSize sizeHint() const override;
};
