<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCVERadizoDialog</name>
    <message>
        <source>Editor de informes</source>
        <translation>Report editor</translation>
    </message>
</context>
</TS>
