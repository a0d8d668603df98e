#pragma once
#include <QDialog>

class QPushButton;
class VCSitio;
class VCSitiosModel;
class VCTreeView;

// Dialog to choose the solution to open. If accepted: m_bNuevaSolucion is true if the user
// wants a new one, otherwise open m_pSitio.
class VCAbrirSolucionDlg : public QDialog
{
    Q_OBJECT
public:
    // nModo: a VCSitiosModel::EFiltro.
    VCAbrirSolucionDlg(int nModo, QWidget *pParent, bool bNuevaSolucion);

    bool Init() const;                                   // false: there is no solution to choose
    void accept() override;

    VCSitio *m_pSitio = nullptr;                         // owned by the registry
    bool m_bNuevaSolucion = false;

public slots:
    void OnItemActivated(const QModelIndex &index);
    void OnItemSelectChanged(const QModelIndex &indexCurrent, const QModelIndex &indexPrevious);
    void onNuevaSolucion();

private:
    void CapturaSitioSelect();
    void EndisableOK();

    VCTreeView *m_pTreeView;
    VCSitiosModel *m_pModel;
    QPushButton *m_pBotonAceptar;
};
