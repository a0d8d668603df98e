#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QDialog>
#include <functional>

class QPushButton;
class QTreeWidget;
class QTreeWidgetItem;
class VCMapCaja;
class VCMapObjeto;
class VCSubObjetosModel;

// Asks which related records to show for the records of a table: by which of the table's
// relations, and in which list object.
class VCNaveganteDlg : public QDialog
{
    Q_OBJECT
public:
    enum EModo { eMaestros, ePluralesDeUno, ePluralesDeTodos };
    VCNaveganteDlg(int nModo, VCMapCaja const *pCaja, VCMapObjeto const *pMOTabla, QWidget *pParent = nullptr);

    // Offers a schema as another way to choose. Selecting it calls elige and rejects the dialog.
    void AddOtroCamino(VCMapObjeto const *pEsquema, std::function<void()> const &elige);

    const int m_nModo;
    VCMapCaja const *const m_pCaja;                       // the box whose list objects are offered
    VCMapObjeto const *const m_pMOTabla;
    VCIdentificadorPrimario m_idCampo;                    // chosen pointer field, in mode eMaestros
    VCIdentificadorPrimario m_idHistorico;                // chosen plural link, in the other modes
    VCMapObjeto const *m_pMOPVC = nullptr;                // chosen list object; not null once accepted

private:
    void PonMarco();
    QWidget *CreaRelaciones();
    void onSubObjetoCurrentChanged(QModelIndex const &actual);
    void onObjetoPVCCurrentItemChanged(QTreeWidgetItem *pActual);
    void onObjetoPVCItemActivated();
    bool EsDePlurales() const { return m_nModo == ePluralesDeUno || m_nModo == ePluralesDeTodos; }

    VCSubObjetosModel *m_pRelaciones = nullptr;           // this and the next three are children of the dialog
    QTreeWidget *m_pObjetos;
    QPushButton *m_pAceptar;
    QPushButton *m_pEsquemas;
};
