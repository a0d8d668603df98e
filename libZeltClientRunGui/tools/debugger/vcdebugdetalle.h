#pragma once
#include <QTreeWidget>

class VCFicha;
class VCMapObjeto;
class VCProcesador;
class VCRunVariables;

// Shows what a processor, a record or a list holds at this moment. It keeps only texts.
class VCDebugDetalle : public QTreeWidget
{
    Q_OBJECT
public:
    explicit VCDebugDetalle(QWidget *pParent = nullptr);

    void ResetProceso(VCProcesador *pProcesador, bool bVariables);       // empties it first; null: nothing more
    void SetInfoFicha(VCFicha *pFicha);                   // these two add their rows
    void SetInfoLista(VCMapObjeto const *pTabla, unsigned int nFichas);

    static QTreeWidgetItem *AddSeparador(QTreeWidget *pArbol);

private:
    void addItemTablaToProceso(VCMapObjeto const *pTabla);
    void AddCabecera(QStringList const &aszTextos);
    void AddCampo(VCFicha *pFicha, int nCampo);
    void AddVariables(VCRunVariables *pVariables);
};
