#pragma once
#include "shell/itemviews/vctreeview.h"
#include <QPointer>

// Tree for a VCCeldasObjetoModel. The current cell shows its editor. Until the user types or clicks in there,
// Delete and the clipboard keys apply to the row.
class VCCeldasTreeView : public VCTreeView
{
    Q_OBJECT
public:
    explicit VCCeldasTreeView(QWidget *pParent = nullptr);

    void SetSoloLectura(bool bSoloLectura) { setEditTriggers(bSoloLectura ? NoEditTriggers : defaultEditTriggers); }
    void AjustaColumna(int nColumna, int nLetrasMinimas);        // makes room for the contents and an editor
    void EditaActual();
    static bool EsCeldaSinTocar(QWidget const *pFoco);

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    bool edit(QModelIndex const &index, EditTrigger trigger, QEvent *pEvento) override;
    void rowsInserted(QModelIndex const &padre, int nPrimera, int nUltima) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;

private:
    bool m_bExtiende = false;
    QPointer<QWidget> m_pSinTocar;                       // has the focus in an editor that wasn't used yet
};
