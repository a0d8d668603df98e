#pragma once
#include "model/values/vcidentificadortotal.h"
#include "model/values/vcstringsmapidiomas.h"
#include <QMimeData>

class VCContenedorMapObjetos;
class VCMapObjeto;
class VCProyectoCarpeta;

// Map objects and project folders on the clipboard and in drags, also between programs.
//
// "VCMap/aMapObjetos": 0xDA1A (16 bits), version of the QDataStream (32 bits), a zero byte; the kinds of the objects; the
// other objects that they use, each with its users; if there are any, the names of the tables among them; the SaveBinary()
// data of the objects; their full references; for each table, and for the table of each field, its origins
// (boxes/historiatablas.h), which may be missing.
// "VCMap/aCarpetas": the SaveBinary() data of the folders. Each list begins with its length (16 bits).
class VCMimeDataMap : public QMimeData
{
    Q_OBJECT
public:
    enum EFormato { eMapObjetos, eCarpetas };
    using Usuarios = QMap<VCIdentificadorTotal, QList<VCIdentificadorTotal>>;
    using NombresTablas = QMap<VCIdentificadorTotal, QPair<VCStringsMapIdiomas, VCStringsMapIdiomas>>;    // plural, singular
    // Key: the old reference. Value: the new one; empty: the reference is cleared.
    // References without an entry stay unchanged.
    using Sustituciones = QMap<VCIdentificadorTotal, VCIdentificadorRef>;

    explicit VCMimeDataMap(QMimeData const *pOrigen = nullptr);              // copies the data that pOrigen has

    static char const *GetMimeType(int nFormato);
    // Returns true for both formats. The data of a format that wasn't set is empty.
    bool hasFormat(QString const &szFormato) const override;
    QStringList formats() const override;

    // False: too large for the format. Nothing is set then.
    bool SetMapObjetos(QList<VCMapObjeto *> const &objetos);
    bool SetCarpetas(QList<VCProyectoCarpeta *> const &carpetas);

    bool GetTiposMapObjetos(QList<EMITipoMapObjeto> &tipos) const;           // false: no objects or damaged data
    bool EsValidoParaContenedor(VCContenedorMapObjetos *pContenedor, bool bManual) const;

    // --- Pasting (vcmimedatamap_pegar.cpp) ---
    // False: nothing was pasted. Append to the lists, which may be null: the pasted objects, the references of their originals,
    // the names of replaced tables, and the names of the tables that replace them.
    bool CargaMapObjetos(VCContenedorMapObjetos *pContenedor, int nPosicion, QList<VCMapObjeto *> *pPegados,
                         QList<VCIdentificadorRef> *pIds, bool bRenombrar, QStringList *pViejos, QStringList *pNuevos) const;
    bool CargaMapObjetos(VCContenedorMapObjetos *pContenedor, VCMapObjeto const &anterior, QList<VCMapObjeto *> *pPegados,
                         QList<VCIdentificadorRef> *pIds, bool bRenombrar, QStringList *pViejos, QStringList *pNuevos) const;
    // Call after pasting the objects: their project items move into the new folders. False: no folders or damaged data.
    bool CargaCarpetas(VCProyectoCarpeta *pDestino, QList<VCMapObjeto *> const &pegados, QList<VCIdentificadorRef> const &ids,
                       QList<VCProyectoCarpeta *> *pCarpetas) const;

    // Asks the user which objects replace the ones in pUsuarios, which pasted objects refer to
    // (vcmimedatamap_resolucion.cpp). False: cancelled.
    static bool ResolverIds(Usuarios const *pUsuarios, Sustituciones *pSustituciones, VCContenedorMapObjetos *pContenedor);

    // --- Replacing a table's identifier and names in those of other objects (vcmimedatamap_nombres.cpp) ---
    static bool CambiaId(QString &szID, QString const &szViejo, QString const &szNuevo);
    static bool CambiaId(VCIdentificadorPrimario &id, VCIdentificadorRef const &vieja, VCIdentificadorRef const &nueva);
    static bool CambiaNombre(QString &szTexto, QString const &szViejo, QString const &szNuevo);
    static void CambiaNombres(VCStringsMapIdiomas &textos, VCStringsMapIdiomas const &viejos, VCStringsMapIdiomas const &nuevos);
    static void CambiaNombresCarpetas(QList<VCProyectoCarpeta *> const &carpetas, QStringList const &aszViejos,
                                      QStringList const &aszNuevos);

private:
    static bool SaveBinaryMapObjetos(QDataStream &flujo, QList<VCMapObjeto *> const &objetos);
    static bool SaveBinaryIdTotalesQueUsan(QDataStream &flujo, QList<VCMapObjeto *> const &objetos);
    static bool LoadBinaryCabecera(QDataStream &flujo);
    // The next three return false if the data is damaged.
    static bool LoadBinaryTiposMapObjetos(QDataStream &flujo, QList<EMITipoMapObjeto> &tipos);
    static bool LoadBinaryIdTotalesQueUsan(QDataStream &flujo, Usuarios &usuarios, NombresTablas &nombres);
    static bool LoadBinaryIdRefs(QDataStream &flujo, QList<VCIdentificadorRef> &ids);
    static void ModificaIdsCarpeta(VCProyectoCarpeta *pCarpeta, QList<VCMapObjeto *> const &pegados,
                                   QList<VCIdentificadorRef> const &ids);
};
