<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Ejecutando informe...</source>
        <translation>正在运行报表...</translation>
    </message>
    <message>
        <source>Informe %1</source>
        <translation>报表 %1</translation>
    </message>
</context>
<context>
    <name>VCVERadizoImpresorInformes</name>
    <message>
        <source>Un informe que se ejecuta en segundo plano no dibuja sus gráficos.</source>
        <translation>在后台运行的报表不绘制图表。</translation>
    </message>
    <message>
        <source>Presentación preliminar del informe %1</source>
        <translation>报表 %1 的预览</translation>
    </message>
    <message>
        <source>Proceso inexistente: %1</source>
        <translation>过程不存在：%1</translation>
    </message>
</context>
</TS>
