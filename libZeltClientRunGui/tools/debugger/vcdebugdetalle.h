#pragma once
#include <QTreeWidget>

class VCFicha;
class VCMapObjeto;
class VCProcesador;
class VCRunVariables;

// Shows the present content of a processor, a record or a list. Stores only texts.
class VCDebugDetalle : public QTreeWidget
{
    Q_OBJECT
public:
    explicit VCDebugDetalle(QWidget *pParent = nullptr);

    void ResetProceso(VCProcesador *pProcesador, bool bVariables);       // clears the tree first; pProcesador can be null
    void SetInfoFicha(VCFicha *pFicha);                   // this and the next one add their rows
    void SetInfoLista(VCMapObjeto const *pTabla, unsigned int nFichas);

    static QTreeWidgetItem *AddSeparador(QTreeWidget *pArbol);

private:
    void addItemTablaToProceso(VCMapObjeto const *pTabla);
    void AddCabecera(QStringList const &aszTextos);
    void AddCampo(VCFicha *pFicha, int nCampo);
    void AddVariables(VCRunVariables *pVariables);
};
