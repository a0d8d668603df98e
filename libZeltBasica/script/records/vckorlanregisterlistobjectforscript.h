#pragma once
#include "model/values/vcidentificadorref.h"
#include "script/vcvariablesscript.h"
#include <QVariant>
#include <memory>

class VCProcesadorFicha;
class VCProcesadorLista;
class VCKorlanRootObjectForScript;
class VCMapObjeto;
class VRegister;

// The script class VRegisterList: the records of a list processor. An object that a script creates with theRoot gets its
// own processor from setTable(). Others use an existing processor.
class VCKorlanRegisterListObjectForScript : public VCValoresScript
{
    Q_OBJECT
public:
    VCKorlanRegisterListObjectForScript(VCKorlanRootObjectForScript *pRaiz, QObject *pParent);
    VCKorlanRegisterListObjectForScript(VCProcesadorLista *pProcesador, QObject *pParent);
    ~VCKorlanRegisterListObjectForScript() override;

    bool setTable(VCIdentificadorRef const &tabla);
    bool LoadBinary(QDataStream &flujo);
    void SaveBinary(QDataStream &flujo) const;
    void LimpiarNavegante();                              // deletes the related list
    VCProcesadorLista *GetProcesador() const { return m_pProcesador; }
    VCMapObjeto const *GetMapTabla() const;               // null until the list has a table

    bool m_bProcesadorPropio;                             // true: deletes its processor

public slots:
    QString title() const { return m_szTitulo; }
    void setTitle(QString szTitulo) { m_szTitulo = szTitulo; }
    bool setTable(QString szIdRefTable);
    QObject *tableInfo() const;

    bool loadFromFile(QString szPathFile);
    bool saveToFile(QString szPathFile) const;
    bool loadFromData(QByteArray baBuffer);
    QByteArray saveToData() const;

    bool load(QString szIDPrimarioIndice, QVariantList avKeyPartsResol);
    int size() const;
    int pos() const;                                      // -1: none is selected
    void clear();
    void invert();
    void sort(QString szIdCompuestoCampo);
    void sort(QStringList aszIdCompuestoCampo);

    // Records and lists of other tables are ignored.
    void append(VRegister *pVR);
    void append(VCKorlanRegisterListObjectForScript *pVRL);
    void remove(VRegister *pVR);
    void remove(VCKorlanRegisterListObjectForScript *pVRL);
    void cross(VCKorlanRegisterListObjectForScript *pVRL);
    void removeAt(int nIndex);

    // Each call reads a record into the same VRegister and returns it. The place is a double, because with an int the
    // engine would search all slots for a better match at each call.
    QObject *readAt(double dIndex);
    QObject *readLockingAt(int nIndex);
    QObjectList multiSplit(QString szIdCompuestoCampo);   // a list for each value, with the value as its title

    int listSize() const override { return size(); }
    int listPos() const override { return pos(); }
    int currentPage() const override { return 0; }
    int lastPage() const override { return 0; }

    // These two return the related records of all records in the list. Their result is valid until the next call of either.
    QObject *loadPlurals(QString szIDPrimarioHistorico);
    QObject *loadMasters(QString szIDPrimarioCampo);
    bool runProcess(QString szIDProceso);

protected:
    VCDato const *BuscaVariable(QString const &szID) const override;
    VCCalculador *GetEvaluador() const override;

private:
    void Suelta();
    bool EsDeLaTabla(VCMapObjeto const *pTabla) const { return pTabla && pTabla == GetMapTabla(); }
    void Adelanta(int nIndex);
    QObject *LeeEn(int nIndex, bool bBloqueando);
    QObject *PonRelacionada(class VCProcesador *pNuevo);

    QString m_szTitulo;
    int m_nUltimaLeida = -2;
    int m_nFinAdelantadas = 0;                            // the place up to which records were read ahead
    VCProcesadorLista *m_pProcesador = nullptr;
    VCKorlanRootObjectForScript *m_pRaiz = nullptr;       // not owned
    std::unique_ptr<VCProcesadorFicha> m_pProcesadorPosicionado;             // declared before its object: deleted later
    std::unique_ptr<VRegister> m_pPosicionado;
    std::unique_ptr<VCProcesadorLista> m_pProcesadorRelacionado;
    std::unique_ptr<VCKorlanRegisterListObjectForScript> m_pRelacionada;
};
