#pragma once
#include "vchallazgosmodel.h"

class VCFoundMapObjetos;

// The objects whose definition holds a text, and under each the properties that do, with their values as they are now.
class VCFoundInMapObjetosModel : public VCHallazgosModel
{
    Q_OBJECT
public:
    explicit VCFoundInMapObjetosModel(QObject *pParent = nullptr) : VCHallazgosModel(pParent) {}

    void SetCaja(VCMapCaja const *pCaja);
    void Limpiar();
    // In an object or a box, the model's if that is null; nothing happens while the model has no box. True when there are results.
    bool Buscar(VCContenedorMapObjetos const *pDonde, bool bConHerencia, QString const &szTexto, Qt::CaseSensitivity eMayusculas);
    bool Buscar(QList<VCMapCaja *> const &cajas, QString const &szTexto, Qt::CaseSensitivity eMayusculas);

    QModelIndex CalculaIndex(int nObjeto, int nPropiedad) const;         // by their rows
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
