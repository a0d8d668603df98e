#pragma once
#include "vchallazgosmodel.h"

class VCFoundMapObjetos;

// The objects with properties that contain a text. Below each object: these properties with their current values.
class VCFoundInMapObjetosModel : public VCHallazgosModel
{
    Q_OBJECT
public:
    explicit VCFoundInMapObjetosModel(QObject *pParent = nullptr) : VCHallazgosModel(pParent) {}

    void SetCaja(VCMapCaja const *pCaja);
    void Limpiar();
    // Both return true if they found something. The first one searches an object or a box (null: the model's box);
    // without a box in the model it returns false.
    bool Buscar(VCContenedorMapObjetos const *pDonde, bool bConHerencia, QString const &szTexto, Qt::CaseSensitivity eMayusculas);
    bool Buscar(QList<VCMapCaja *> const &cajas, QString const &szTexto, Qt::CaseSensitivity eMayusculas);

    QModelIndex CalculaIndex(int nObjeto, int nPropiedad) const;         // rows of an object and of a property below it
    bool HayResultados() const { return rowCount() > 0; }
    bool HayMasDeUnResultado() const { return rowCount() > 1 || CalculaIndex(0, 1).isValid(); }
    void onObjetoDeleted(VCMapObjeto *pObjeto);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    enum ENodo { eObjeto, ePropiedad };

    bool Muestra(VCFoundMapObjetos const &hallados, QString const &szTexto, Qt::CaseSensitivity eMayusculas);
    static QString GetNombreYDueno(VCMapObjeto const *pObjeto);
    QString GetTextoPropiedad(Nodo const *pNodo, int nColumna) const;
    QString GetLineaHallada(QString const &szValor) const;

    QPointer<VCMapCaja const> m_pCaja;
    bool m_bVariasCajas = false;
    QString m_szTexto;
    Qt::CaseSensitivity m_eMayusculas = Qt::CaseInsensitive;
};
