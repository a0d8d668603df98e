<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Ejecutando informe...</source>
        <translation>Running report...</translation>
    </message>
    <message>
        <source>Informe %1</source>
        <translation>Report %1</translation>
    </message>
</context>
<context>
    <name>VCVERadizoImpresorInformes</name>
    <message>
        <source>Un informe que se ejecuta en segundo plano no dibuja sus gráficos.</source>
        <translation>A report that runs in the background does not draw its charts.</translation>
    </message>
    <message>
        <source>Presentación preliminar del informe %1</source>
        <translation>Preview of the report %1</translation>
    </message>
    <message>
        <source>Proceso inexistente: %1</source>
        <translation>No such process: %1</translation>
    </message>
</context>
</TS>
