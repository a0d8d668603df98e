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

// The script class VRegisterList: the records of a list processor. One that a script makes with theRoot gets its processor
// from setTable and owns it; others show one that exists.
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
    void LimpiarNavegante();                              // the related list
    VCProcesadorLista *GetProcesador() const { return m_pProcesador; }
    VCMapObjeto const *GetMapTabla() const;               // null until bound

    bool m_bProcesadorPropio;                             // deletes its processor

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

    // With records and lists of the same table.
    void append(VRegister *pVR);
    void append(VCKorlanRegisterListObjectForScript *pVRL);
    void remove(VRegister *pVR);
    void remove(VCKorlanRegisterListObjectForScript *pVRL);
    void cross(VCKorlanRegisterListObjectForScript *pVRL);
    void removeAt(int nIndex);

    // Always the same VRegister. With an int the engine would search all slots for a better fit, at each call.
    QObject *readAt(double dIndex);
    QObject *readLockingAt(int nIndex);
    QObjectList multiSplit(QString szIdCompuestoCampo);   // a list for each value, titled with it

    int listSize() const override { return size(); }
    int listPos() const override { return pos(); }
    int currentPage() const override { return 0; }
    int lastPage() const override { return 0; }

    QObject *loadPlurals(QString szIDPrimarioHistorico);  // of all records; valid until the next one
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
    std::unique_ptr<VCProcesadorFicha> m_pProcesadorPosicionado;             // both outlive what shows them
    std::unique_ptr<VRegister> m_pPosicionado;
    std::unique_ptr<VCProcesadorLista> m_pProcesadorRelacionado;
    std::unique_ptr<VCKorlanRegisterListObjectForScript> m_pRelacionada;
};
