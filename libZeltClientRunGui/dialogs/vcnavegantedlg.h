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

// Asks where to go from the records of a table: along which of its relations, and with which list object to see what is there.
class VCNaveganteDlg : public QDialog
{
    Q_OBJECT
public:
    enum EModo { eMaestros, ePluralesDeUno, ePluralesDeTodos };
    VCNaveganteDlg(int nModo, VCMapCaja const *pCaja, VCMapObjeto const *pMOTabla, QWidget *pParent = nullptr);

    // Offers a schema in place of all this: choosing it calls elige and rejects the dialog.
    void AddOtroCamino(VCMapObjeto const *pEsquema, std::function<void()> const &elige);

    const int m_nModo;
    VCMapCaja const *const m_pCaja;                       // whose list objects are offered
    VCMapObjeto const *const m_pMOTabla;
    VCIdentificadorPrimario m_idCampo;                    // of eMaestros
    VCIdentificadorPrimario m_idHistorico;                // of the other two
    VCMapObjeto const *m_pMOPVC = nullptr;                // never null when it is accepted

private:
    void PonMarco();
    QWidget *CreaRelaciones();
    void onSubObjetoCurrentChanged(QModelIndex const &actual);
    void onObjetoPVCCurrentItemChanged(QTreeWidgetItem *pActual);
    void onObjetoPVCItemActivated();
    bool EsDePlurales() const { return m_nModo == ePluralesDeUno || m_nModo == ePluralesDeTodos; }

    VCSubObjetosModel *m_pRelaciones = nullptr;           // Qt's, as the next ones
    QTreeWidget *m_pObjetos;
    QPushButton *m_pAceptar;
    QPushButton *m_pEsquemas;
};
