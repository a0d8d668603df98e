<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Normal (en curso)</source>
        <translation>正常（进行中）</translation>
    </message>
    <message>
        <source>Reiniciada (en curso)</source>
        <translation>已重启（进行中）</translation>
    </message>
    <message>
        <source>Finalizada OK</source>
        <translation>成功完成</translation>
    </message>
    <message>
        <source>Abortada</source>
        <translation>已中止</translation>
    </message>
    <message>
        <source>Deshaciendo</source>
        <translation>正在撤销</translation>
    </message>
</context>
<context>
    <name>VCProcesador</name>
    <message>
        <source>Debug Assert. No se cumple la condición: %1</source>
        <translation>调试断言：条件不成立：%1</translation>
    </message>
    <message>
        <source>El comando de instrucción no se ejecuta en este contexto: %1</source>
        <translation>该指令不能在此环境中执行：%1</translation>
    </message>
    <message>
        <source>El proceso %1 se llama a sí mismo sin fin</source>
        <translation>过程 %1 无休止地调用自身</translation>
    </message>
    <message>
        <source>Introducir dato</source>
        <translation>输入数据</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>事务 %1 已被撤销</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>原因：%1</translation>
    </message>
    <message>
        <source>Seleccionar directorio</source>
        <translation>选择文件夹</translation>
    </message>
    <message>
        <source>Seleccionar fichero</source>
        <translation>选择文件</translation>
    </message>
    <message>
        <source>Transacción deshecha</source>
        <translation>事务已撤销</translation>
    </message>
    <message>
        <source>fichas ocupadas por otra transacción</source>
        <translation>记录被另一个事务占用</translation>
    </message>
    <message>
        <source>¿Reintentar?</source>
        <translation>是否重试？</translation>
    </message>
    <message>
        <source>El manejador de base de datos &apos;%1&apos; no ha sido inicializado</source>
        <translation>数据库句柄“%1”尚未初始化</translation>
    </message>
    <message>
        <source>Conectado correctamente</source>
        <translation>连接成功</translation>
    </message>
</context>
<context>
    <name>VCProcesadorLista</name>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Filtrando %1 %2...</source>
        <translation>正在筛选 %1 %2...</translation>
    </message>
    <message>
        <source>Ordenando %1 %2...</source>
        <translation>正在排序 %1 %2...</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>总和</translation>
    </message>
    <message>
        <source>Media</source>
        <translation>平均值</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>最小值</translation>
    </message>
</context>
<context>
    <name>VCRegistro</name>
    <message>
        <source>Si</source>
        <translation>是</translation>
    </message>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
</context>
<context>
    <name>VCReglasRegistro</name>
    <message>
        <source>Código desbordado en tabla: %1</source>
        <translation>表中的代码已用尽：%1</translation>
    </message>
    <message>
        <source>Código submaestro desbordado en tabla: %1</source>
        <translation>表中的子主代码已用尽：%1</translation>
    </message>
</context>
</TS>
