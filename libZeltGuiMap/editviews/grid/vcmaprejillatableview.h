#pragma once
#include "shell/itemviews/vcdragtableview.h"
#include <QElapsedTimer>
#include <QHeaderView>
#include <QPointer>

class VCMapObjeto;

// Titles of a grid, as high as its definition says.
class VCMapRejillaHeader : public QHeaderView
{
    Q_OBJECT
public:
    explicit VCMapRejillaHeader(Qt::Orientation orientacion, QWidget *pParent = nullptr) : QHeaderView(orientacion, pParent) {}
    QSize sizeHint() const override;
    int CalculaAltoSegunFonts() const;                   // of the highest title

    VCMapObjeto const *m_pMapRejilla = nullptr;          // not owned
};

// A table that looks as a grid's definition says, in the editor and in the client.
class VCMapRejillaTableView : public VCDragTableView
{
    Q_OBJECT
public:
    explicit VCMapRejillaTableView(QWidget *pParent = nullptr);

    void Init(VCMapObjeto const *pRejilla);              // again after each change of the grid; without the columns' widths
    void RedimensionaColumnas(bool bModos);              // and how each column may be resized
    int CalculaAnchoOriginalMap() const;                 // of all columns
    int CalculaAltoHeaderSegunFonts() const;
    void SetSiempreColoresActivos();                     // the selection keeps its colours without the focus
    QWidget *GetFoco() const;                            // what has it in this window, or in this panel; null: nothing
    using VCDragTableView::edit;
    void keyboardSearch(QString const &szTecleado) override;

    bool m_bIgnorarCloseEditor = false;                  // the editor stays open once: somebody refused to leave it
    bool m_bEnSitio = false;                             // Return edits its cells: the next letter would replace what stands there

signals:
    void signalDoubleClickNoIndex();
    void signalSimpleClickNoIndex();
    void signalCloseEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint hint);

protected:
    bool event(QEvent *pEvento) override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;            // of an editor that a click has opened
    void mousePressEvent(QMouseEvent *pEvent) override;
    void mouseReleaseEvent(QMouseEvent *pEvent) override;
    void mouseDoubleClickEvent(QMouseEvent *pEvent) override;
    void resizeEvent(QResizeEvent *pEvent) override;
    void keyPressEvent(QKeyEvent *pEvent) override;
    void inputMethodEvent(QInputMethodEvent *pEvent) override;
    bool edit(QModelIndex const &index, EditTrigger eCausa, QEvent *pEvent) override;
    void closeEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint hint) override;
    void currentChanged(QModelIndex const &actual, QModelIndex const &anterior) override;
    QItemSelectionModel::SelectionFlags selectionCommand(QModelIndex const &index, QEvent const *pEvent) const override;

private:
    void PonColores(QPalette const &resto);
    void AjustaColumnasElasticas();
    bool AbreYTeclea(QEvent *pTexto);
    bool NoSeHallo(QKeyEvent const *pTecla) const;       // what has just been typed

    VCMapObjeto const *m_pMapRejilla = nullptr;          // not owned
    VCMapRejillaHeader *m_pCabecera;
    bool m_bModos = false;                               // the columns have the resize modes of their objects
    bool m_bDobleClick = false;                          // until the mouse is released
    bool m_bBuscando = false;
    mutable bool m_bSinHallar = false;                   // the letters typed last have found no row that Return may open
    bool m_bOtroAbre = false;                            // Return has been refused behind them: the next one opens the row, while Tab still stays
    QElapsedTimer m_trasBuscar;
    QPointer<QWidget> m_pRecienAbierto;                  // the editor that the last click has opened
    QPersistentModelIndex m_porAbrir;                    // clicked: its editor opens unless a second click comes
};
