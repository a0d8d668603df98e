#pragma once
#include <QAbstractTableModel>
#include <QStringList>

class VCNetworkCookieJar;

// Base of the two table models for the cookie jar.
class VCCookieTablaModel : public QAbstractTableModel
{
    Q_OBJECT
public:
    int columnCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : m_aszCabeceras.size(); }
    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : GetNumeroFilas(); }
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool removeRows(int nFila, int nCuantas, QModelIndex const &parent = QModelIndex()) override;

protected:
    VCCookieTablaModel(VCNetworkCookieJar *pJar, QStringList const &aszCabeceras, QObject *pParent);

    virtual int GetNumeroFilas() const = 0;
    virtual QVariant GetValor(int nFila, int nColumna) const = 0;
    virtual void Quita(int nFila, int nCuantas) = 0;

    VCNetworkCookieJar *m_pJar;

private:
    QStringList m_aszCabeceras;
};

class VCCookieModel : public VCCookieTablaModel
{
    Q_OBJECT
public:
    explicit VCCookieModel(VCNetworkCookieJar *pJar, QObject *pParent = nullptr);

private:
    int GetNumeroFilas() const override;
    QVariant GetValor(int nFila, int nColumna) const override;
    void Quita(int nFila, int nCuantas) override;
};

// Lists the allowed hosts, the blocked ones, and those allowed for the session. Doesn't
// show changes that are made elsewhere.
class VCCookieExceptionsModel : public VCCookieTablaModel
{
    Q_OBJECT
public:
    enum EEstado { ePermitida, eBloqueada, ePermitidaEnSesion };

    explicit VCCookieExceptionsModel(VCNetworkCookieJar *pJar, QObject *pParent = nullptr);

    void Add(EEstado eEstado, QString const &szHost);

private:
    int GetNumeroFilas() const override { return m_aFilas.size(); }
    QVariant GetValor(int nFila, int nColumna) const override;
    void Quita(int nFila, int nCuantas) override;
    void Entrega() const;

    QList<QPair<EEstado, QString>> m_aFilas;
};
