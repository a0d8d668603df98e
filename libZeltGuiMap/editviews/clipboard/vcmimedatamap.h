#pragma once
#include "model/values/vcidentificadortotal.h"
#include "model/values/vcstringsmapidiomas.h"
#include <QMimeData>

class VCContenedorMapObjetos;
class VCMapObjeto;
class VCProyectoCarpeta;

// Map objects and project folders as they travel through the clipboard and in drags, also between programs.
//
// "VCMap/aMapObjetos": 0xDA1A in 16 bits, the stream's version in 32, a zero byte; the kinds; the objects outside that they
// use, each with its users; if there are any, the names of the tables among them; the images; the objects' full references;
// for each table, and for the table of each field, its origins (boxes/historiatablas.h), which may be missing.
// "VCMap/aCarpetas": the folders' images. Every list is led by its count in 16 bits.
class VCMimeDataMap : public QMimeData
{
    Q_OBJECT
public:
    enum EFormato { eMapObjetos, eCarpetas };
    using Usuarios = QMap<VCIdentificadorTotal, QList<VCIdentificadorTotal>>;
    using NombresTablas = QMap<VCIdentificadorTotal, QPair<VCStringsMapIdiomas, VCStringsMapIdiomas>>;    // plural, singular
    using Sustituciones = QMap<VCIdentificadorTotal, VCIdentificadorRef>;    // empty: by no object; absent: left as it is

    explicit VCMimeDataMap(QMimeData const *pOrigen = nullptr);              // with a copy of what that one carries

    static char const *GetMimeType(int nFormato);
    bool hasFormat(QString const &szFormato) const override;                 // always both: a missing one is empty
    QStringList formats() const override;

    // False, and nothing set, for more than the format can count.
    bool SetMapObjetos(QList<VCMapObjeto *> const &objetos);
    bool SetCarpetas(QList<VCProyectoCarpeta *> const &carpetas);

    bool GetTiposMapObjetos(QList<EMITipoMapObjeto> &tipos) const;           // false without any
    bool EsValidoParaContenedor(VCContenedorMapObjetos *pContenedor, bool bManual) const;

    // --- Pasting (vcmimedatamap_pegar.cpp): all or nothing. The lists, which may be null, get the objects, the references
    //     that they had, and pair by pair the names of replaced tables and of those that replace them. ---
    bool CargaMapObjetos(VCContenedorMapObjetos *pContenedor, int nPosicion, QList<VCMapObjeto *> *pPegados,
                         QList<VCIdentificadorRef> *pIds, bool bRenombrar, QStringList *pViejos, QStringList *pNuevos) const;
    bool CargaMapObjetos(VCContenedorMapObjetos *pContenedor, VCMapObjeto const &anterior, QList<VCMapObjeto *> *pPegados,
                         QList<VCIdentificadorRef> *pIds, bool bRenombrar, QStringList *pViejos, QStringList *pNuevos) const;
    // After the objects, whose project items move into the new folders. False without folders.
    bool CargaCarpetas(VCProyectoCarpeta *pDestino, QList<VCMapObjeto *> const &pegados, QList<VCIdentificadorRef> const &ids,
                       QList<VCProyectoCarpeta *> *pCarpetas) const;

    // Asks which objects shall stand for those that the destination can't see (vcmimedatamap_resolucion.cpp).
    static bool ResolverIds(Usuarios const *pUsuarios, Sustituciones *pSustituciones, VCContenedorMapObjetos *pContenedor);

    // --- A table's identifier and names inside those of others (vcmimedatamap_nombres.cpp) ---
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
    // These three: false for a damaged stream.
    static bool LoadBinaryTiposMapObjetos(QDataStream &flujo, QList<EMITipoMapObjeto> &tipos);
    static bool LoadBinaryIdTotalesQueUsan(QDataStream &flujo, Usuarios &usuarios, NombresTablas &nombres);
    static bool LoadBinaryIdRefs(QDataStream &flujo, QList<VCIdentificadorRef> &ids);
    static void ModificaIdsCarpeta(VCProyectoCarpeta *pCarpeta, QList<VCMapObjeto *> const &pegados,
                                   QList<VCIdentificadorRef> const &ids);
};
