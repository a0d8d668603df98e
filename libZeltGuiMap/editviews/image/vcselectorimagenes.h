#pragma once
#include <QButtonGroup>
#include <QToolButton>

// A grid of picture buttons, filled column by column, of which one is checked.
class VCSelectorImagenes : public QWidget
{
    Q_OBJECT
public:
    // nFilas -1: as many as nColumnas need; both -1: one row.
    VCSelectorImagenes(QList<QPixmap> const *pImagenes, int nFilas, int nColumnas, QWidget *pParent);

    QButtonGroup m_grupo;                                // a button's id is its picture's position

signals:
    void buttonClicked(int id);
};

// As narrow as a plain tool button, although it shows the arrow of its menu.
class VCToolButtonMenu : public QToolButton
{
public:
    using QToolButton::QToolButton;
    QSize sizeHint() const override;
};
