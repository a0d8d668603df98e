#pragma once
#include <QDialog>

class QPushButton;
class VCSitio;
class VCSitiosModel;
class VCTreeView;

// Asks which solution to open. Accepted: the user wants a new one, or else m_pSitio.
class VCAbrirSolucionDlg : public QDialog
{
    Q_OBJECT
public:
    // nModo: VCSitiosModel::EFiltro.
    VCAbrirSolucionDlg(int nModo, QWidget *pParent, bool bNuevaSolucion);

    bool Init() const;                                   // whether there is any to choose
    void accept() override;

    VCSitio *m_pSitio = nullptr;                         // the registry's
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
